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

interface PriceParams {
  sn: string;
  /** The inverter follows the prices already. */
  isDynamic?: boolean;
  /** In kW, as the server tells it of this device. */
  ratedPower?: number | string | null;
}

interface PriceSettingParams extends PriceParams {
  /** On one page, not step by step. */
  showAllStep?: boolean;
}

export interface IntelligentParams {
  '/screens/paramsController/dynamicTime': PriceParams;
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
  '/screens/paramsController/IntelligentMode/StepByStep': PriceSettingParams;
  '/screens/paramsController/IntelligentMode/BasicSetting': PriceSettingParams;
  '/screens/paramsController/IntelligentMode/EletricPriceInstruct': undefined;
  '/screens/paramsController/IntelligentMode/AdvancedExtraCharge': { sn: string };
  '/screens/paramsController/IntelligentMode/PowerGridExplain': undefined;
  /** A date of its kind, such as "2025-06" for a month; empty for the whole lifetime. */
  RevenueDetail: { stationId?: string; sn?: string; date: string; dateType: 'day' | 'month' | 'year' | 'toDate' };
  '/screens/paramsController/IntelligentMode/AdvancedSetting': PriceParams;
  '/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy': { type: 'TIME_RANGE' | 'PERCENTAGE' | 'FIXED' };
  '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice': {
    sn: string;
    priceType: 'abovePrice' | 'belowPrice';
    price?: number | null;
    /** The page's title. */
    title: string;
    /** Of the price, such as "€/kWh". */
    unit: string;
  };
  '/screens/paramsController/IntelligentMode/ErrorLog': { sn: string };
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': { content: PriceErrorLogEntry };
}
