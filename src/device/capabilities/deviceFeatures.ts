import { charsAt } from '../identity/charsAt';
import { seriesOf } from '../identity/seriesOf';
import { checkByteParts } from '../settings/checkByteParts';
import { Q7ZDPlus } from '../settings/deviceConditions';
import { getArmAndDspVer, getFirmwareVersion } from '../settings/firmwareVersion';
import { judgeBySnEquation } from '../settings/judgeBySnEquation';
import type { DeviceValues } from '../settings/settingTypes';

// What a device offers, by its serial number and the firmware among the values read from it.

const withApn = ['01', '02', '03', '04', '12', '16', '21', '30', '31', '32'];

/** APNRule: the mobile access point can be chosen. Q7ZDPlus: the plus variant of the small grid-tied unit. */
export function hasCommunicationFunc(values: DeviceValues, sn = ''): { APNRule: boolean; Q7ZDPlus: boolean } {
  return {
    APNRule:
      withApn.includes(seriesOf(sn)) &&
      getFirmwareVersion(values).mainARM >= 2 &&
      checkByteParts(values, { settingCode: 'CommunicationMode', options: { low8: 5 } }),
    Q7ZDPlus: judgeBySnEquation(sn, Q7ZDPlus),
  };
}

/** The oldest firmware with custom switches, by series. */
const customSwitchFirmware: Record<string, { arm: number; dsp: number }> = {
  '30': { arm: 6, dsp: 4 },
  '31': { arm: 6, dsp: 3 },
  '32': { arm: 5, dsp: 5 },
  '40': { arm: 3, dsp: 1 },
  '41': { arm: 3, dsp: 2 },
};

export function hasCustomSwitchFunc(values: DeviceValues, sn = ''): boolean {
  const oldest = customSwitchFirmware[seriesOf(sn)];
  const { mainARM, mainDSP } = getFirmwareVersion(values);
  return !!oldest && mainARM >= oldest.arm && mainDSP >= oldest.dsp;
}

/** Detection of electric arcs. */
export function hasAFCIFunc(values: DeviceValues, sn = ''): boolean {
  const { mainARM, mainDSP } = getFirmwareVersion(values);
  return mainARM >= 4 && mainDSP >= 2 && ['041', '042', '044', '045'].includes(charsAt(sn, 12, 13, 15));
}

/** The register value of the maker's own high-voltage battery, the only one with a maintenance page. */
const ownBattery = 65537;

export const hasBaterryListFun = (values: DeviceValues, sn = ''): boolean =>
  charsAt(sn, 3) === '1' && getFirmwareVersion(values).mainARM >= 2 && Number(values.batteryMode) === ownBattery;

export function hasFeatrueParamsOfGridInverter(values: DeviceValues, sn = ''): boolean {
  const series = seriesOf(sn);
  return series === '20' || (['01', '02', '03', '04', '12'].includes(series) && getArmAndDspVer(values).arm >= 0.1);
}

/** Whether a device is one of the older machines of series 30, which have no load management. */
export const newAndOldMachines = (sn: string, values: DeviceValues): boolean =>
  seriesOf(sn) === '30' && values.HardwareVersion1 === 0 && values.HardwareVersion2 === 0;
