/** Records that more than one module receives or sends, with the fields that the client reads. */

export interface Page<Row> {
  content: Row[];
  totalPageCount: number;
}

/** `pageNo` counts from 1. */
export type PageQuery = { pageNo: number; pageSize: number };

export interface KeyValue {
  key: string;
  value: string;
}

/** A number as the server formats it. */
export type Figure = string | number | null;

/** A period of a history. `date` is "YYYY-MM-DD", "YYYY-MM", "YYYY" or, for everything up to now, empty. */
export type PeriodQuery = { date: string; dateType: 'DAY' | 'MONTH' | 'YEAR' | 'ALL_YEAR' };

/**
 * A history chart. Entry i of `legend`, `legendDesc`, `unit` and `data` is series i; entry j of `xaxis`, `xaxisDesc`,
 * `utcArr` and of each list in `data` is point j.
 */
export interface HistoryChartData {
  legend: string[];
  legendDesc: string[];
  unit: string[];
  data: { value?: number | null }[][];
  xaxis: string[];
  xaxisDesc: string[];
  utcArr?: string[];
  /** The day's time-of-use plan; ranges such as "02:00:00-05:00:00". */
  toUModeArrayList?: { modeCode?: string; timeArray: string[] }[];
}

export interface CustomSettingEntry {
  /** "user.setting" for the user's own settings. */
  businessId: string;
  businessBodys: {
    region?: string;
    regionName?: string;
    timeZone?: string;
    timeZoneName?: string;
    dateFormat?: string;
    language?: string;
  };
}

export interface StationForm {
  name: string;
  address: string;
  detailedAddress?: string;
  country: string;
  countryShortCode?: string;
  lon?: number;
  lat?: number;
  timeZoneId: string;
  currencyUnitId: string;
  stationTypeId: string;
  /** "YYYY-MM-DD" */
  joinGridDate: string;
  installedCapacity: string | number;
  batteryCapacity?: string | number;
  elePrice?: string | number;
  eleValence?: string | number;
  imgUrl?: string;
}

export interface StationRecord extends StationForm {
  _id: string;
  countryName: string;
  timeZoneIdName: string;
  currencyIdName: string;
  ownerEmail?: string;
  orgId?: string;
  orgName?: string;
  /** A `CreatType`. */
  createType?: string;
  stationInComeVOList?: unknown[];
}

export interface StationCurrentInfo {
  status: string;
  joinGridDate: string;
  installedCapacityStr: string;
  batteryCapacityStr: string;
  powerGenerationTodayStr: string;
  currentPower: Figure;
  currentPowerUnit: string;
  address: string;
  weatherInfoPCList?: { weatherIcon: string; weather: string; weatherUnit: string }[] | null;
  /** Today, where the station stands. */
  stationDate: string;
  country: string;
  isFollowed?: boolean;
  co2Reduction: Figure;
  co2ReductionUnit: string;
  treeEquals: Figure;
  coalReduction: Figure;
  coalReductionUnit: string;
}

export interface GenerationTotals {
  powerGenerationToday: Figure;
  powerGenerationTodayUnit: string;
  powerGenerationMonth: Figure;
  powerGenerationMonthUnit: string;
  powerGenerationYear: Figure;
  powerGenerationYearUnit: string;
  cumulativePowerGeneration: Figure;
  cumulativePowerGenerationUnit: string;
}

/** Where a period's energy came from and went; "Pre" fields are percentages, "Str" fields amounts. */
export interface EnergyPercentageData {
  income?: Figure;
  incomeUnit?: string;
  eleSave?: Figure;
  eleSaveUnit?: string;
  elecGeStr?: Figure;
  elecGeUnit?: string;
  selfConsumedPre?: Figure;
  selfConsumedStr?: Figure;
  exportEnergyPre?: Figure;
  exportEnergyStr?: Figure;
  elecUseStr?: Figure;
  elecUseUnit?: string;
  importEnergyPre?: Figure;
  importEnergyStr?: Figure;
  selfConsumptionPre?: Figure;
  selfConsumptionStr?: Figure;
}

/** A station as a card of a list. */
export interface StationCard {
  stationName: string;
  address?: string;
  imgUrl?: string;
  isFollowed?: boolean;
  status: string;
  currentPower: Figure;
  currentPowerUnit: string;
  capacity: Figure;
  capacityUnit: string;
  todayGe: Figure;
  todayGeUnit: string;
  /** Nothing while the station has never sent data. */
  lastModifiedTime?: string | null;
}

export interface DeviceRecord {
  deviceId: string;
  deviceName: string;
  sn: string;
  /** A `DeviceCategory`. */
  deviceType: string;
  deviceRole?: string | null;
  status: string;
  firmVersion?: string;
  machineType?: string;
  meterType?: string | null;
  ratedPower?: Figure;
  uploadFlag?: boolean;
  showSOC?: boolean;
  soc?: Figure;
  currentP?: Figure;
  currentPUnit?: string;
  todayGe?: Figure;
  todayGeUnit?: string;
  cpCommFault?: boolean;
  unkow18012?: boolean;
}

export interface DynamicPriceUserSetting {
  source?: string;
  /** Whether the intelligent mode runs. */
  using?: boolean;
  hasCfg?: boolean;
  online?: boolean;
  countryId?: string;
  countryName?: string;
  biddingZone?: string;
  unit?: string;
  handlingFee?: string;
  distributionFee?: string;
  taxRate?: string;
  exportLimit?: boolean;
  importLimit?: boolean;
  powerToGrid?: string | number;
  powerFromGrid?: string | number;
  advancedDynamicSetting?: AdvancedDynamicSetting | null;
}

/** Register values in hexadecimal by register address. */
type WorkModel = Record<string, string>;

/** When a price counts as high or low, and what the inverter then does. `ctrlType` says which of the limits apply. */
export interface AdvancedDynamicSetting {
  ctrlType?: 'TIME_RANGE' | 'PERCENTAGE' | 'FIXED';
  highPriceCounts?: number;
  lowPriceCounts?: number;
  abovePercentage?: number | null;
  belowPercentage?: number | null;
  abovePrice?: number | null;
  belowPrice?: number | null;
  highPriceWorkModel?: WorkModel | null;
  normalPriceWorkModel?: WorkModel | null;
  lowPriceWorkModel?: WorkModel | null;
  autoExportLimit?: boolean;
  unit?: string;
}
