import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const intelligentRoutes: RouteNode[] = [
  screen('/screens/paramsController/dynamicTime', 'intelligent.mode'),
  screen('/screens/paramsController/toUManager', 'directConnection.quickSetting.chargeManager'),
  screen('/screens/paramsController/toUManager/edit', 'toU.addPeriod'),
  screen('/screens/paramsController/toUManager/timeRange', 'start.time.frame'),
  screen('/screens/paramsController/toUManager/list', 'directConnection.quickSetting.chargeManager'),
  screen('/screens/paramsController/IntelligentMode/StepByStep', ''),
  screen('/screens/paramsController/IntelligentMode/BasicSetting', ''),
  screen('/screens/paramsController/IntelligentMode/EletricPriceInstruct', 'AIMode.eletricPriceInstruct'),
  screen('/screens/paramsController/IntelligentMode/AdvancedExtraCharge', 'AIMode.extraCharge'),
  screen('/screens/paramsController/IntelligentMode/PowerGridExplain', 'AIMode.powerFromGrid'),
  screen('RevenueDetail', 'statistics.station.PV_INCOME'),
  screen('/screens/paramsController/IntelligentMode/AdvancedSetting', 'directConnection.params.advanced'),
  screen('/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy', 'strategy.trigger.configuration'),
  screen('/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice', 'AIMode.HighPrice'),
  screen('/screens/paramsController/IntelligentMode/ErrorLog', 'logText'),
  screen('/screens/paramsController/IntelligentMode/ErrorLog/Detail', 'logDetails'),
];
