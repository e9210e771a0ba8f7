import type { PageTable } from '../PageTable';

export const v1ControllerPages = {
  '/pages/controller/parameterSettings': () => require('@/v1/screens/controller/ParameterSettings').default,
} satisfies PageTable;
