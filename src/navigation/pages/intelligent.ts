import type { PageTable } from './PageTable';

export const intelligentPages = {
  '/screens/paramsController/dynamicTime': () => require('@/screens/tariffs/prices/TimeLineChart').default,
  RevenueDetail: () => require('@/screens/tariffs/prices/RevenueDetail').default,
  '/screens/paramsController/IntelligentMode/ErrorLog': () => require('@/screens/tariffs/prices/ErrorLog').default,
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': () =>
    require('@/screens/tariffs/prices/LogDetail').default,
} satisfies PageTable;
