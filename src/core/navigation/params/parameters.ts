import type { TextKey } from '@/i18n/dictionary';

interface DeviceParams {
  sn: string;
  /** The device's state; what is "OFFLINE" cannot be changed. */
  status?: string;
  /** In kW, as the server tells it of this device. */
  ratedPower?: number | string | null;
  deviceId?: number | string;
  deviceName?: string | null;
}

interface CategoryParams extends DeviceParams {
  /** A page of the layout, or the way to one. */
  categoryKey: string | readonly string[];
  /** The page's title. */
  routeName?: TextKey;
  /** The device through which a charger is reached. */
  dataLoggerFlag?: string;
}

interface MenuParams extends DeviceParams {
  categoryKey: string;
  children: readonly { key: string; name: TextKey }[];
  /** The page's title. */
  routeName: TextKey;
}

/** What a row of settings tells the page on which its value is chosen. */
export interface ChoiceParams {
  settingCode?: string;
  sn: string;
  title: string;
  defaultValue: { value?: string | number | null };
  options: readonly { value: number; text: string; desc?: TextKey }[];
}

interface TimeGroupParams {
  sn: string;
  /** The number of the group, counted from 0. */
  timeGroupIndex: number;
}

export interface ParametersParams {
  '/screens/paramsController/index': DeviceParams;
  '/screens/paramsController/paramsCategories': CategoryParams;
  '/screens/paramsController/paramsSubCategories': MenuParams;
  '/screens/paramsController/pageList': ChoiceParams;
  '/screens/paramsController/workModel': ChoiceParams;
  '/screens/paramsController/systemStrategy': DeviceParams;
  '/screens/paramsController/chargeManager/list': { sn: string };
  '/screens/paramsController/chargeManager/edit': TimeGroupParams;
  '/screens/paramsController/loadManageTimeControll': { sn: string };
  '/screens/paramsController/loadManageTimeControll/edit': TimeGroupParams;
  '/screens/paramsController/diesel': DeviceParams;
  '/screens/paramsController/accessMethod': ChoiceParams;
  'develop/developPage': undefined;
}
