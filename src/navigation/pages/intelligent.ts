import type { PageTable } from './PageTable';

export const intelligentPages = {
  '/screens/paramsController/dynamicTime': () => require('@/screens/tariffs/prices/TimeLineChart').default,
  RevenueDetail: () => require('@/screens/tariffs/prices/RevenueDetail').default,
  '/screens/paramsController/IntelligentMode/ErrorLog': () => require('@/screens/tariffs/prices/ErrorLog').default,
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': () =>
    require('@/screens/tariffs/prices/LogDetail').default,
  '/screens/paramsController/toUManager': () => require('@/screens/tariffs/plan/ToUManager').default,
  '/screens/paramsController/toUManager/edit': () => require('@/screens/tariffs/plan/ToUPeriodEdit').default,
  '/screens/paramsController/toUManager/timeRange': () => require('@/screens/tariffs/plan/ToUTimeRange').default,
  '/screens/paramsController/toUManager/list': () => require('@/screens/tariffs/plan/ToUPeriodList').default,
} satisfies PageTable;
