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

/** A slot of a time-of-use plan. Its pages hand on more of it: the parameters of its mode. */
interface PlanSlot {
  id: number;
  /** "08:00-10:30" */
  timeRange: string;
  toUWorkMode?: string | number;
}

export interface IntelligentParams {
  '/screens/paramsController/dynamicTime': {
    sn: string;
    /** The inverter follows the prices already. */
    isDynamic?: boolean;
  };
  '/screens/paramsController/toUManager': {
    sn: string;
    /** In kW, as the server tells it of this device. */
    ratedPower?: number | string | null;
    /** The plan can only be looked at. */
    submitDisabled?: boolean;
  };
  '/screens/paramsController/toUManager/edit': {
    /** A new slot when missing. */
    curItem?: PlanSlot;
    /** The rest of the plan. */
    others: readonly PlanSlot[];
    intervalMinutes: number;
    /** In kW. */
    ratedPower?: number;
  };
  '/screens/paramsController/toUManager/timeRange': {
    defaultValue: { value?: string };
    /** What is taken already. */
    others: readonly PlanSlot[];
    intervalMinutes: number;
  };
  '/screens/paramsController/toUManager/list': { slots: readonly PlanSlot[] };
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
