import type { PageTable } from './PageTable';

export const directPages = {
  'directConnection/paramSetting/basicControll': () => require('@/screens/direct/parameters/BasicControll').default,
} satisfies PageTable;
