import { anyDevice } from './anyDevice';
import { coverterCmd, decodeRelayBody, type RelayBody } from './relayBody';
import { label } from './settingBuilders';
import type { SettingOption } from './settingTypes';
import { timeOfUseSettings } from './table/timeOfUseSettings';
import { toRegister } from './toRegister';

// What an inverter does at certain times: in the slots of its plan, and at high, normal and low prices. The registers of
// the parameters mean something else in each work mode.

/** The settings that each work mode uses. */
export const showAllModeOptionsMap: Readonly<Record<number, readonly WorkModeParam[]>> = {
  1025: ['toUUpPower'],
  1026: ['toUUpPower', 'toUPowerChargeLimit', 'toUChargingEndSoc', 'toUPVForbidden'],
  1027: ['toUUpPower', 'toUPowerChargeLimit', 'toUChargingEndSoc'],
  1028: ['toUUpPower'],
  1029: ['toUUpPower'],
  1030: ['toUUpPower', 'toUOutputTargetPower', 'toUDischargeEndSoc'],
};

export type WorkModeParam =
  | 'toUUpPower'
  | 'toUPowerChargeLimit'
  | 'toUOutputTargetPower'
  | 'toUChargingEndSoc'
  | 'toUDischargeEndSoc'
  | 'toUPVForbidden';

/** A work mode and its parameters as they are shown, in kW and percent. */
export type WorkMode = { readonly [Code in 'toUWorkMode' | WorkModeParam]?: string | number };

export const paramsOf = ({ toUWorkMode }: WorkMode): readonly WorkModeParam[] =>
  showAllModeOptionsMap[Number(toUWorkMode)] ?? [];

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** Has a mode and all its parameters. The switch is off unless it was touched. */
export const isWholeMode = (mode: WorkMode): boolean =>
  paramsOf(mode).length > 0 && paramsOf(mode).every((code) => code === 'toUPVForbidden' || isGiven(mode[code]));

/** The registers of a mode, by address. Those of parameters that it does not have, or that are not given, are left out. */
export function workModeRegisters(mode: WorkMode): RelayBody {
  const params = paramsOf(mode).flatMap((code) => {
    const shown = mode[code] ?? (code === 'toUPVForbidden' ? 0 : '');
    const setting = timeOfUseSettings[code];
    return isGiven(shown) ? [[setting.submitSettingCode, toRegister(setting, shown, anyDevice) ?? Number.NaN]] : [];
  });
  return coverterCmd({ toUWorkMode: Number(mode.toUWorkMode), ...Object.fromEntries(params) });
}

/** The mode that registers tell, without parameters when nobody knows the mode. */
export function workModeOf(registers: RelayBody): WorkMode {
  const values = decodeRelayBody(registers);
  const mode = { toUWorkMode: values.toUWorkMode ?? undefined };
  const params = paramsOf(mode).map((code) => [code, values[timeOfUseSettings[code].submitSettingCode!] ?? undefined]);
  return { ...mode, ...Object.fromEntries(params) };
}

/** Charging from the grid and from the sun have each other's colour in the history charts and in the settings. */
const planColors: Record<number, string> = { 1026: '#FF7B7B', 1027: '#EBE574' };

/** The name and the colour of a mode. */
export function converteWorkMode(mode: unknown): Pick<SettingOption, 'text' | 'color'> {
  const option = timeOfUseSettings.toUWorkMode.options.find(({ value }) => value === Number(mode));
  return option ? { text: option.text, color: planColors[option.value] ?? option.color } : { text: label('--') };
}
