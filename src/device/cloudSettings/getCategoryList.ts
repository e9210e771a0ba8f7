import { UserType } from '@/api/apiConstants';
import { build } from '@/core/config/build';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import {
  hasAFCIFunc,
  hasBaterryListFun,
  hasCommunicationFunc,
  hasCustomSwitchFunc,
  hasFeatrueParamsOfGridInverter,
  newAndOldMachines,
} from '../capabilities/deviceFeatures';
import { deviceLogOdm } from '../capabilities/deviceLogOdm';
import { getDeviceType } from '../capabilities/getDeviceType';
import { isGen2Device } from '../identity/isGen2Device';
import { seriesOf } from '../settings/settingConditions';
import type { DeviceValues } from '../settings/settingTypes';

export interface ParamCategory {
  /** The page's key in the layout, or the name of a page of its own. */
  key: string;
  name: string;
  icon: string;
  /** Opened in place of the category page. */
  route?: string;
  /** The card that the entry stands in. */
  group: number;
  children?: readonly ParamCategory[];
}

const pages = '/screens/paramsController/';
const basic = { name: 'paramsControll.basicParams', icon: 'icon_PC_jibencanshu_18', group: 1 };
const power = { name: 'paramsControll.powerControl', icon: 'icon_PC_gongshuaikongzhi_18', group: 1 };
const grid = { name: 'paramsControll.gridParameter', icon: 'icon_PC_bingwangcanshu_18', group: 1 };
const feature = { name: 'paramsControll.featureParameter', icon: 'icon_PC_texingcanshu_18', group: 1 };

const gridPages: readonly ParamCategory[] = [
  ['protectionParameter', 'protection'],
  ['gridConnectParameter', 'connection'],
  ['reactivePowerControll', 'controller'],
  ['voltagePU', 'voltagePU'],
  ['frequencyFP', 'frequencyFP'],
  ['LVRT', 'LVRT'],
].map(([key, name]) => ({ key, name: `directConnection.gridControl.${name}`, icon: '', group: 1 }));

const entries = {
  basicControll: basic,
  basicControllOwnner: basic,
  smartDeviceParams: basic,
  communication: { name: 'directConnection.communication.params', icon: 'icon_app_communication_24', group: 1 },
  powerControll: power,
  powerControllOwnner: power,
  powerControllQ7ZDPlus: power,
  gridControll: { ...grid, children: gridPages },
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
} satisfies Record<string, Omit<ParamCategory, 'key'>>;

type EntryKey = keyof typeof entries;
type EntryList = readonly (EntryKey | false)[];

interface Device {
  sn: string;
  values: DeviceValues;
  phase?: unknown;
}

/** Grid codes under which owners may not change the output power. */
const hasFixedPower = ({ values }: Device) => [12, 28, 42].includes(Number(values.safetySetting));
const hasLoadManagement = build.HEADER_KEY !== 'VRN';

function installerPower({ sn, values }: Device): EntryKey | false {
  if (seriesOf(sn) !== '20') return 'powerControll';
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
    seriesOf(sn) !== '20' && !hasFixedPower(device) && 'powerControllOwnner',
    isStorage && hasLoadManagement && !newAndOldMachines(sn, values) && 'loadManagement',
    'maintenance',
    deviceLogOdm && 'deviceLog',
  ];
}

function secondGeneration(device: Device, isOwner: boolean): EntryList {
  const { sn, values } = device;
  if (isOwner) {
    return [
      'basicControllOwnner',
      seriesOf(sn) !== '20' && 'powerControllOwnner',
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
  if (isGen2Device(device.sn)) return secondGeneration(device, isOwner);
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

/** The menu of a device's remote parameters: one list for each card. */
export function getCategoryList(
  sn: string,
  userType: string,
  values: DeviceValues,
  meta: { phase?: unknown } = {},
): ParamCategory[][] {
  const isGen2 = isGen2Device(sn);
  const list = entriesOf({ sn, values, phase: meta.phase }, userType === UserType.owner)
    .filter((key) => key !== false)
    .map((key): ParamCategory => {
      const entry: Omit<ParamCategory, 'key'> = entries[key];
      return { key, ...entry, ...(isGen2 && entry.children && { children: entry.children.slice(0, 3) }) };
    });
  return [1, 2, 3, 4].map((group) => list.filter((entry) => entry.group === group)).filter((card) => card.length > 0);
}
