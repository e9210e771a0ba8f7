import type { PageTable } from './PageTable';

export const parametersPages = {
  '/screens/paramsController/paramsCategories': () => require('@/screens/parameters/ParamsCategories').default,
} satisfies PageTable;
