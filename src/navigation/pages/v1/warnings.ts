import type { PageTable } from '../PageTable';

export const v1WarningsPages = {
  '/pages/warn': () => require('@/v1/screens/warnings/WarnIndex').default,
  '/pages/warn/warnDetail': () => require('@/v1/screens/warnings/WarnDetail').default,
  '/pages/warn/warnSetting': () => require('@/v1/screens/warnings/WarnSelect').default,
} satisfies PageTable;
