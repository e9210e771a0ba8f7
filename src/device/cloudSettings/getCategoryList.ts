import { UserType } from '@/api/apiConstants';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';
import type { DeviceValues } from '../capabilities/DeviceValues';
import {
  hasAFCIFunc,
  hasBaterryListFun,
  hasCommunicationFunc,
  hasCustomSwitchFunc,
  hasFeatrueParamsOfGridInverter,
  newAndOldMachines,
} from '../capabilities/deviceFeatures';
import { getDeviceType } from '../capabilities/getDeviceType';
import { kindOf } from '../identity/familyOf';
import { isGen2Device } from '../identity/isGen2Device';
import { judgePrejudgement } from '../settings/judgePrejudgement';
import type { SettingPage } from '../settings/settingTypes';
import { cloudSettingContext } from './cloudSettingContext';
import { gen2GroupConfig, groupConfig } from './groupConfig';

export interface ParamCategory {
  /** The page's key in the layout, or the name of a page of its own. */
  key: string;
  name: TextKey;
  icon: string;
  /** Opened in place of the category page. */
  route?: RouteName;
  /** The card that the entry stands in. */
  group: number;
  children?: readonly ParamCategory[];
}

const pages = '/screens/paramsController/' as const;
type Entry = Omit<ParamCategory, 'key'>;
const basic: Entry = { name: 'paramsControll.basicParams', icon: 'icon_PC_jibencanshu_18', group: 1 };
const power: Entry = { name: 'paramsControll.powerControl', icon: 'icon_PC_gongshuaikongzhi_18', group: 1 };
const feature: Entry = { name: 'paramsControll.featureParameter', icon: 'icon_PC_texingcanshu_18', group: 1 };

const gridPage = (key: string, name: TextKey): ParamCategory => ({ key, name, icon: '', group: 1 });
const gridPages = [
  gridPage('protectionParameter', 'directConnection.gridControl.protection'),
  gridPage('gridConnectParameter', 'directConnection.gridControl.connection'),
  gridPage('reactivePowerControll', 'directConnection.gridControl.controller'),
  gridPage('voltagePU', 'directConnection.gridControl.voltagePU'),
  gridPage('frequencyFP', 'directConnection.gridControl.frequencyFP'),
  gridPage('LVRT', 'directConnection.gridControl.LVRT'),
];

const entries = {
  basicControll: basic,
  basicControllOwnner: basic,
  smartDeviceParams: basic,
  communication: { name: 'directConnection.communication.params', icon: 'icon_app_communication_24', group: 1 },
  powerControll: power,
  powerControllOwnner: power,
  powerControllQ7ZDPlus: power,
  gridControll: {
    name: 'paramsControll.gridParameter',
    icon: 'icon_PC_bingwangcanshu_18',
    group: 1,
    children: gridPages,
  },
  featureControll: feature,
  featureControllGrid: feature,
  featureControllQ7ZDPlus: feature,
  loadManagement: { name: 'paramsControll.loadManagement', icon: 'icon_PC_fuzaiguanli_18', group: 1 },
  AFCI: { name: 'afci.params', icon: 'icon_app_AFCI-params_24', route: `${pages}AFCI`, group: 2 },
  maintenance: {
    name: 'directConnection.settingPage.maintenance',
    icon: 'icon_app_Inverter-maintenance_24',
    route: `${pages}deviceMaintain`,
    group: 2,
  },
  batteryList: {
    name: 'battery.maintenance',
    icon: 'icon_app_Battery-maintenance_24',
    route: `${pages}batteryList`,
    group: 2,
  },
  ctCheck: { name: 'paramsControll.ctCheck', icon: 'icon_PC_CTjiance_18', route: `${pages}ctCheck`, group: 2 },
  customSwitch: { name: 'directConnection.customSwitch', icon: 'a-icon_app_customswitch_24', group: 3 },
  deviceLog: { name: 'deviceLog', icon: 'icon_app_device-log_24', route: `${pages}deviceLog`, group: 4 },
} satisfies Record<string, Entry>;

type EntryKey = keyof typeof entries;
type EntryList = readonly (EntryKey | false)[];

interface Device {
  sn: string;
  values: DeviceValues;
  phase?: unknown;
}

/** Grid codes under which owners may not change the output power. */
const hasFixedPower = ({ values }: Device) => [12, 28, 42].includes(Number(values.safetySetting));
const hasLoadManagement = has('loadManagement');
const deviceLogOdm = has('deviceLogForOwners');

function installerPower({ sn, values }: Device): EntryKey | false {
  if (kindOf(sn) !== 'small') return 'powerControll';
  return hasCommunicationFunc(values, sn).Q7ZDPlus && 'powerControllQ7ZDPlus';
}

function gridInverterFeatures({ sn, values }: Device): EntryKey | false {
  if (hasCommunicationFunc(values, sn).Q7ZDPlus) return 'featureControllQ7ZDPlus';
  return hasFeatrueParamsOfGridInverter(values, sn) && 'featureControllGrid';
}

function inverterForInstaller(device: Device, isStorage: boolean): EntryList {
  const { sn, values, phase } = device;
  return [
    'basicControll',
    hasCommunicationFunc(values, sn).Q7ZDPlus && 'communication',
    installerPower(device),
    'gridControll',
    !isStorage && gridInverterFeatures(device),
    hasAFCIFunc(values, sn) && 'AFCI',
    'maintenance',
    hasCustomSwitchFunc(values, sn) && 'customSwitch',
    'deviceLog',
    isStorage && 'featureControll',
    isStorage && hasLoadManagement && 'loadManagement',
    isStorage && hasBaterryListFun(values, sn) && 'batteryList',
    isStorage && Number(phase) !== 1 && 'ctCheck',
  ];
}

function inverterForOwner(device: Device, isStorage: boolean): EntryList {
  const { sn, values } = device;
  if (!isStorage && hasFixedPower(device)) return [];
  return [
    isStorage && 'basicControllOwnner',
    kindOf(sn) !== 'small' && !hasFixedPower(device) && 'powerControllOwnner',
    isStorage && hasLoadManagement && !newAndOldMachines(sn, values) && 'loadManagement',
    'maintenance',
    deviceLogOdm && 'deviceLog',
  ];
}

function entriesOfGen2(device: Device, isOwner: boolean): EntryList {
  const { sn, values } = device;
  if (isOwner) {
    return [
      'basicControllOwnner',
      kindOf(sn) !== 'small' && 'powerControllOwnner',
      hasLoadManagement && !newAndOldMachines(sn, values) && 'loadManagement',
      deviceLogOdm && 'deviceLog',
    ];
  }
  return [
    'basicControll',
    installerPower(device),
    'gridControll',
    'featureControll',
    hasAFCIFunc(values, sn) && 'AFCI',
    'maintenance',
    hasBaterryListFun(values, sn) && 'batteryList',
    'deviceLog',
  ];
}

function entriesOf(device: Device, isOwner: boolean): EntryList {
  if (isGen2Device(device.sn)) return entriesOfGen2(device, isOwner);
  const type = getDeviceType(device.sn);
  switch (type) {
    case InverterTypeEnum.GRID_INVERTER:
    case InverterTypeEnum.STORAGE_INVERTER: {
      const isStorage = type === InverterTypeEnum.STORAGE_INVERTER;
      return isOwner ? inverterForOwner(device, isStorage) : inverterForInstaller(device, isStorage);
    }
    case InverterTypeEnum.SMART_DEVICE_COLLECTOR:
    case InverterTypeEnum.SMART_DEVICE:
    case InverterTypeEnum.SMART_DEVICE_RMM:
    case InverterTypeEnum.SMART_DEVICE_METER:
      return ['smartDeviceParams', (!isOwner || deviceLogOdm) && 'deviceLog'];
    default:
      return [];
  }
}

/** The grid pages that the device has; all of them while nothing has been read. */
function gridPagesOf(sn: string, values: DeviceValues): ParamCategory[] {
  const layout = isGen2Device(sn) ? gen2GroupConfig : groupConfig;
  const pages: Record<string, SettingPage | undefined> = layout.gridControll;
  const context = cloudSettingContext({ sn, values });
  const isKnown = Object.keys(values).length > 0;
  return gridPages.filter(({ key }) => pages[key] && (!isKnown || judgePrejudgement(pages[key], context)));
}

/** The menu of a device's remote parameters: one list for each card. */
export function getCategoryList(
  sn: string,
  userType: string,
  values: DeviceValues,
  meta: { phase?: unknown } = {},
): ParamCategory[][] {
  const list = entriesOf({ sn, values, phase: meta.phase }, userType === UserType.owner)
    .filter((key) => key !== false)
    .map((key): ParamCategory => {
      const entry: Entry = entries[key];
      return { key, ...entry, ...(entry.children && { children: gridPagesOf(sn, values) }) };
    });
  return [1, 2, 3, 4].map((group) => list.filter((entry) => entry.group === group)).filter((card) => card.length > 0);
}
