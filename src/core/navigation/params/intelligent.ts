import type { PageParams } from './PageParams';

/** An entry of the intelligent mode's log, as the server tells it. */
export interface PriceErrorLogEntry {
  id: string;
  time: string;
  stationUTC: string;
  stationName: string;
  logDetail: string;
  type: string;
  dataSource: string;
  country: string;
  bzn: string;
  reason: string;
  description: string;
}

export interface IntelligentParams {
  '/screens/paramsController/dynamicTime': {
    sn: string;
    /** The inverter follows the prices already. */
    isDynamic?: boolean;
  };
  '/screens/paramsController/toUManager': PageParams;
  '/screens/paramsController/toUManager/edit': PageParams;
  '/screens/paramsController/toUManager/timeRange': PageParams;
  '/screens/paramsController/toUManager/list': PageParams;
  '/screens/paramsController/IntelligentMode/StepByStep': PageParams;
  '/screens/paramsController/IntelligentMode/BasicSetting': PageParams;
  '/screens/paramsController/IntelligentMode/EletricPriceInstruct': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedExtraCharge': PageParams;
  '/screens/paramsController/IntelligentMode/PowerGridExplain': PageParams;
  /** A date of its kind, such as "2025-06" for a month; empty for the whole lifetime. */
  RevenueDetail: { sn?: string; date: string; dateType: 'day' | 'month' | 'year' | 'toDate' };
  '/screens/paramsController/IntelligentMode/AdvancedSetting': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy': PageParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice': PageParams;
  '/screens/paramsController/IntelligentMode/ErrorLog': { sn: string };
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': { content: PriceErrorLogEntry };
}
