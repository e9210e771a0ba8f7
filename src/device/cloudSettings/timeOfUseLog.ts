import { label } from '../settings/settingBuilders';
import type { SettingCode, SettingOption } from '../settings/settingTypes';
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

export function converteWorkMode(mode: number | string): Pick<SettingOption, 'text' | 'color'> {
  const option = timeOfUseSettings.toUWorkMode.options.find(({ value }) => value === Number(mode));
  return option ? { text: option.text, color: logColors[option.value] ?? option.color } : { text: label('--') };
}
