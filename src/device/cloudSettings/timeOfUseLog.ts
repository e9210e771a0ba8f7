import type { SettingCode } from '../settings/settingTypes';
import { timeOfUseSettings } from './table/timeOfUseSettings';

// How the device log shows a time-of-use plan.

/** The settings that each work mode of a slot uses. */
export const showAllModeOptionsMap: Readonly<Record<number, readonly SettingCode[]>> = {
  1025: ['toUUpPower'],
  1026: ['toUUpPower', 'toUPowerChargeLimit', 'toUChargingEndSoc', 'toUPVForbidden'],
  1027: ['toUUpPower', 'toUPowerChargeLimit', 'toUChargingEndSoc'],
  1028: ['toUUpPower'],
  1029: ['toUUpPower'],
  1030: ['toUUpPower', 'toUOutputTargetPower', 'toUDischargeEndSoc'],
};

/** Charging and forced charging have each other's colour here. */
const logColors: Record<number, string> = { 1026: '#FF7B7B', 1027: '#EBE574' };

export function converteWorkMode(mode: number | string): { text: string; color?: string } {
  const option = timeOfUseSettings.toUWorkMode.options.find(({ value }) => value === Number(mode));
  return option ? { text: option.text, color: logColors[option.value] ?? option.color } : { text: '--' };
}

/** A time word in four hexadecimal digits: "0A1E" is 10:30. */
export function parseHexToTimeStr(text = ''): string {
  if (!/^[\da-f]{4}$/i.test(text)) return '--:--';
  return [text.slice(0, 2), text.slice(2)].map((part) => String(Number.parseInt(part, 16)).padStart(2, '0')).join(':');
}
