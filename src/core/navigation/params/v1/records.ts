import type { ReactNode } from 'react';

/** Ids come as the server gives them and go back unchanged. */
export type IdV1 = string | number;

/** A device as the legacy pages hand it on. */
export interface DeviceRecordV1 {
  id: IdV1;
  deviceId?: IdV1;
  deviceSn: string;
  deviceName?: string;
  deviceType?: number;
  deviceStatus?: number;
  masterOrSlave?: number | null;
  parentId?: IdV1 | null;
  installPosition?: number | null;
  modelType?: string;
  modeltype?: string;
  modelTypeCode?: string;
  communicationDesc?: string;
  communicationmodeDesc?: string;
  power?: number | null;
  dayElec?: number | null;
  soc?: number | null;
  stationId?: IdV1;
  stationName?: string;
}

/** A device as the user binds it to a station. */
export interface DeviceBindingV1 {
  deviceSn: string;
  deviceCheckCode: string;
  deviceName: string;
  /** Of a smart meter: 1 on the generation side, 2 on the grid side. */
  installPosition?: number | '';
}

/** A device that belongs to a smart device. */
export interface RelatedDeviceV1 {
  deviceSn: string;
  checkCode: string;
  deviceName: string;
  /** Whether it is bound to a station already. */
  install?: boolean;
}

/** A station as the legacy pages hand it on. */
export interface StationRecordV1 {
  id: IdV1;
  name?: string;
  email?: string;
  distributorCode?: string;
  distributorName?: string;
  creatorCode?: string;
  creatorId?: IdV1;
  powerstationType?: IdV1;
  powerstationTypeName?: string;
  installTime?: string;
  componentCapacity?: IdV1;
  componentCapacityValue?: IdV1;
  componentCapacityUnit?: string;
  totalNumberOfComponents?: IdV1;
  countryId?: IdV1;
  countryName?: string;
  timeZoneId?: IdV1;
  timeZoneName?: string;
  address?: string;
  approximateAddress?: string;
  latitude?: IdV1;
  longitude?: IdV1;
  income?: IdV1 | null;
  currencyId?: IdV1;
  currency?: string;
  powerStationPhotos?: string;
  powerStationStatus?: number;
  currentPower?: IdV1 | null;
  ecurrent?: IdV1 | null;
  powerStationRTCTime?: string;
  share?: boolean;
}

/** One group of a filter: what may be chosen in it, and how. */
export interface FilterGroupV1 {
  typeId: string;
  typeName?: string;
  type: 'radio' | 'checkbox' | 'select' | 'timeSelect' | 'input' | 'custom';
  dataList?: readonly { id: IdV1 | readonly IdV1[]; name: string; unit?: string }[];
  placeholder?: readonly string[];
  timeMode?: string;
  getCustomComponents?(): ReactNode;
}

/** What is chosen in each group: an id or a text, or several of them. */
export type FilterChoiceV1 = Readonly<Record<string, IdV1 | readonly (IdV1 | undefined)[] | undefined>>;

/** How many may be chosen, and what is told to whoever wants more. */
export interface ChoiceLimitV1 {
  num: number;
  desc: string;
}

/** A device that newer firmware waits for. */
export interface FirmwareDeviceV1 {
  sn: string;
  deviceName?: string | null;
  deviceType?: string | null;
  stationName?: string | null;
  latestVersion?: string | null;
}

/** New firmware that was ordered for a device. */
export interface UpgradeRecordV1 {
  upgradeId: IdV1;
  deviceSn: string;
  /** 0 to 2 under way, 3 succeeded, 4 failed. */
  upgradeStatus: number;
  deviceName?: string | null;
  deviceTypeName?: string | null;
  stationName?: string | null;
  createTime?: string | null;
  upgradeVersion?: string | null;
}

/** Somebody changed settings of a device. */
export interface SettingLogRecord {
  id: IdV1;
  createTime?: string | null;
  operatorEmail?: string | null;
  operatorName?: string | null;
  deviceName?: string | null;
  deviceSn?: string | null;
  modelTypeName?: string | null;
}
