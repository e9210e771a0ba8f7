import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';
import { charsAt } from './charsAt';
import type { Family } from './families';
import { kindOf } from './familyOf';
import { isGen2Device } from './isGen2Device';
import { SNParseUtil } from './SNParseUtil';
import { type DeviceCategory, serialCategory } from './serialCategory';

interface DevicePresentation {
  icon: string;
  showCheckCode: boolean;
  showMeterType: boolean;
  addDeviceTips?: TextKey;
}

const ownInverterIcons = has('ownInverterPictures');
const inverter = { showCheckCode: true, showMeterType: false, addDeviceTips: 'device.scanCodeTips.other' } as const;
const meter = { icon: 'a-icon_app_SmartMeter_74', showCheckCode: true, showMeterType: true };

/** How lists and forms present a device of each category. */
export const DeviceTypeValue: Record<DeviceCategory, DevicePresentation> = {
  GRID_INVERTER: {
    ...inverter,
    icon: ownInverterIcons ? 'icon_odm_device_grid-tied_75' : 'icon_app_Grid-tied-intverter_74',
  },
  STORAGE_INVERTER: {
    ...inverter,
    icon: ownInverterIcons ? 'icon_odm_device_hybrid_75' : 'icon_app_Hybrid-intverter_74',
  },
  SMART_DEVICE_COLLECTOR: { ...inverter, icon: 'icon_app_Collector_74' },
  SMART_DEVICE_METER: { ...meter, addDeviceTips: 'device.scanCodeTips.other' },
  SMART_DEVICE_RMM: meter,
  SMART_DEVICE: meter,
  CHARGING_STATION: {
    icon: 'icon_app_EVcharger_74',
    showCheckCode: false,
    showMeterType: false,
    addDeviceTips: 'device.scanCodeTips.chargingStation',
  },
  DIESEL_GENERATOR: { icon: 'a-icon_app_Dieselgenerator_74', showCheckCode: false, showMeterType: false },
  CAPTURE_RODS: { icon: 'icon_app_capturerods_74', showCheckCode: false, showMeterType: false },
};

export const StatusIcon = { NORMAL: '#61AC62', FAULT: '#DA4E51', OFFLINE: '#969696', STANDBY: '#DA914E' };

/** The server's category of a serial number; empty when none fits. */
export const getDeviceTypeBySn = (sn = ''): DeviceCategory | '' => (sn.length > 3 ? serialCategory(sn) : '');

export type ScanKind = 'INVERTER' | 'SECOND_INVERTER' | 'QPX_Device' | DeviceCategory;

const inverterKinds: Record<Family['kind'], ScanKind> = {
  gridTied: 'INVERTER',
  small: 'CAPTURE_RODS',
  hybrid: 'INVERTER',
  secondHybrid: 'SECOND_INVERTER',
};

function inverterScanKind(sn: string): ScanKind | '' {
  const kind = kindOf(sn);
  return kind ? inverterKinds[kind] : '';
}

function scanKind(sn: string): ScanKind | '' {
  const category = serialCategory(sn);
  if (category === 'GRID_INVERTER' || category === 'STORAGE_INVERTER') return inverterScanKind(sn);
  return category === 'SMART_DEVICE' || category === 'SMART_DEVICE_RMM' ? '' : category;
}

/** Which way a code that was just scanned goes; null: nowhere. */
export const getScanSnType = (sn: string): ScanKind | null =>
  scanKind(sn) || (charsAt(sn, 1, 14) === '10' ? 'QPX_Device' : null);

const alsoFits: Partial<Record<ScanKind, readonly string[]>> = {
  INVERTER: ['GRID_INVERTER', 'STORAGE_INVERTER'],
  SMART_DEVICE_METER: ['SMART_DEVICE'],
  SMART_DEVICE_COLLECTOR: ['CAPTURE_RODS'],
};

/** Whether a serial's category fits the wanted one; an unknown side fits everything. */
export const isSameType = (actual: DeviceCategory | '' = '', expected: ScanKind | '' = ''): boolean =>
  !actual || !expected || actual === expected || !!alsoFits[expected]?.includes(actual);

export const isSecondDevice = isGen2Device;

const hasProductType = (type: InverterTypeEnum) => (sn: string) => new SNParseUtil().parse(sn).productType === type;

export const isGridInverter = hasProductType(InverterTypeEnum.GRID_INVERTER);
export const isStorageInverter = hasProductType(InverterTypeEnum.STORAGE_INVERTER);
export const isCHARGING_STATION = hasProductType(InverterTypeEnum.CHARGING_STATION);
