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
  '/screens/paramsController/IntelligentMode/StepByStep': () =>
    require('@/screens/tariffs/setting/IntelligentModeSetting').default,
  '/screens/paramsController/IntelligentMode/BasicSetting': () =>
    require('@/screens/tariffs/setting/IntelligentModeSetting').default,
  '/screens/paramsController/IntelligentMode/EletricPriceInstruct': () =>
    require('@/screens/tariffs/setting/PriceFormulaExplain').default,
  '/screens/paramsController/IntelligentMode/AdvancedExtraCharge': () =>
    require('@/screens/tariffs/setting/AdvancedExtraCharge').default,
  '/screens/paramsController/IntelligentMode/PowerGridExplain': () =>
    require('@/screens/tariffs/setting/PowerGridExplain').default,
  '/screens/paramsController/IntelligentMode/AdvancedSetting': () =>
    require('@/screens/tariffs/setting/AdvancedSettings').default,
  '/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy': () =>
    require('@/screens/tariffs/setting/Strategy').default,
  '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice': () =>
    require('@/screens/tariffs/setting/InputPrice').default,
} satisfies PageTable;
