import { charsAt } from '../identity/charsAt';
import { familyOf, hasSince, isKnownModel, kindOf } from '../identity/familyOf';
import { checkByteParts } from './checkByteParts';
import type { DeviceValues } from './DeviceValues';
import { getArmAndDspVer, getFirmwareVersion } from './firmwareVersion';
import { judgeBySnEquation, type SerialRule } from './judgeBySnEquation';

// What a device offers, by its serial number and the firmware among the values read from it.

/** The plus variant of the small grid-tied unit. */
export const Q7ZDPlus: SerialRule = "[8,12,13,15] ∈ ['2200','2201','2202']";

/** The small inverters and those after the hybrids have no access point to be chosen and no breakpoint to be set. */
const isLater = (sn: string) => ['small', 'secondHybrid'].includes(kindOf(sn) ?? '');

export const hasBreakpoint = (sn: string): boolean => !isLater(sn);

/** APNRule: the mobile access point can be chosen. Q7ZDPlus: the plus variant of the small grid-tied unit. */
export function hasCommunicationFunc(values: DeviceValues, sn = ''): { APNRule: boolean; Q7ZDPlus: boolean } {
  return {
    APNRule:
      !!familyOf(sn) &&
      !isLater(sn) &&
      getFirmwareVersion(values).mainARM >= 2 &&
      checkByteParts(values, { settingCode: 'CommunicationMode', options: { low8: 5 } }),
    Q7ZDPlus: judgeBySnEquation(sn, Q7ZDPlus),
  };
}

export const hasCustomSwitchFunc = (values: DeviceValues, sn = ''): boolean =>
  hasSince(sn, 'offGridParallel', getArmAndDspVer(values));

/** Detection of electric arcs. */
export const hasAFCIFunc = (values: DeviceValues, sn = ''): boolean =>
  isKnownModel(sn) && hasSince(sn, 'arcFault', getArmAndDspVer(values));

/** The register value of the maker's own high-voltage battery, the only one with a maintenance page. */
const ownBattery = 65537;

export const hasBaterryListFun = (values: DeviceValues, sn = ''): boolean =>
  charsAt(sn, 3) === '1' && getFirmwareVersion(values).mainARM >= 2 && Number(values.batteryMode) === ownBattery;

export const hasFeatrueParamsOfGridInverter = (values: DeviceValues, sn = ''): boolean =>
  ['gridTied', 'small'].includes(kindOf(sn) ?? '') && hasSince(sn, 'emergencyStop', getArmAndDspVer(values));

/** Whether a device is one of the older machines, which have no load management. */
export const newAndOldMachines = (sn: string, values: DeviceValues): boolean =>
  !!familyOf(sn)?.hasOldMachines && values.HardwareVersion1 === 0 && values.HardwareVersion2 === 0;
