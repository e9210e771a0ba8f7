import type { PageParams } from './PageParams';

export interface IntelligentParams {
  '/screens/paramsController/dynamicTime': PageParams;
  '/screens/paramsController/toUManager': PageParams;
  '/screens/paramsController/toUManager/edit': PageParams;
  '/screens/paramsController/toUManager/timeRange': PageParams;
  '/screens/paramsController/toUManager/list': PageParams;
  '/screens/paramsController/IntelligentMode/StepByStep': PageParams;
  '/screens/paramsController/IntelligentMode/BasicSetting': PageParams;
  '/screens/paramsController/IntelligentMode/EletricPriceInstruct': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedExtraCharge': PageParams;
  '/screens/paramsController/IntelligentMode/PowerGridExplain': PageParams;
  RevenueDetail: PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice': PageParams;
  '/screens/paramsController/IntelligentMode/ErrorLog': PageParams;
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': PageParams;
}
