import BigNumber from 'bignumber.js';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { getUpPowerPctRange } from '../capabilities/getUpPowerPctRange';
import type { RangeText, SettingContext } from './settingTypes';

// The register `upPowerPct` holds thousandths of a rated power. People read and type kW wherever that power is known.

type Device = Pick<
  SettingContext,
  'link' | 'sn' | 'deviceType' | 'deviceRole' | 'ratedPower' | 'systemRatedPower' | 'arm'
>;

const MASTER = 2;

/**
 * The rated power in kW that the limit is a share of: the device's own, or the whole system's on a parallel master. When
 * a master does not tell it, the cloud may.
 */
export function exportLimitPower({ link, deviceType, deviceRole, arm, ...power }: Device): number | undefined {
  const isGridInverter = deviceType === InverterTypeEnum.GRID_INVERTER;
  if (!isGridInverter && deviceRole === MASTER && arm >= 2 && power.systemRatedPower) return power.systemRatedPower;
  return link === 'cloud' || isGridInverter || deviceRole === 0 ? power.ratedPower || undefined : undefined;
}

/** On the direct link a limit without a known rated power is shown and typed in percent. */
export const isPercentLimit = (device: Device) => device.link === 'direct' && !exportLimitPower(device);

/** The limit as people read it; undefined when the cloud gives no power to reckon with. */
export function shownExportLimit(perMille: number, device: Device): string | undefined {
  const power = exportLimitPower(device);
  if (!power && device.link === 'cloud') return undefined;
  const shown = new BigNumber(perMille).times(power ?? 100).div(1000);
  // Adding 0 turns a rounded "-0.0" into "0.0".
  return shown.dp(1, BigNumber.ROUND_HALF_UP).plus(0).toFixed(1);
}

export function exportLimitRegister(shown: number, device: Device): number | undefined {
  const power = exportLimitPower(device);
  if (!power && device.link === 'cloud') return undefined;
  const perMille = new BigNumber(shown).times(1000).div(power ?? 100);
  return Math.max(-32767, Math.min(32767, perMille.integerValue(BigNumber.ROUND_HALF_UP).toNumber()));
}

/** The range that a power in kW may have. Without a known rated power nobody knows the upper bound. */
export function powerRange(sn: string, ratedPower: number | undefined, decimals: number): RangeText {
  const { start, end } = getUpPowerPctRange(sn, ratedPower || 1000);
  return `[${start.toFixed(decimals)}, ${ratedPower ? `${end.toFixed(decimals)}]` : '∞)'}` as RangeText;
}

/** The limits that can be typed, in kW or, without a known rated power, in percent. */
export function exportLimitBounds(device: Device): { start: number; end: number } {
  const power = exportLimitPower(device);
  // Firmware before ARM 2 has bounds of its own for a master. All others take the same shares as with a known power.
  if (!power && device.deviceRole === MASTER && device.arm < 2) return { start: -100, end: 100 };
  return getUpPowerPctRange(device.sn, power ?? 100);
}

export function exportLimitRange(device: Device): RangeText {
  if (!isPercentLimit(device)) return powerRange(device.sn, exportLimitPower(device), 1);
  const { start, end } = exportLimitBounds(device);
  return `[${start.toFixed(1)}, ${end.toFixed(1)}]` as RangeText;
}
