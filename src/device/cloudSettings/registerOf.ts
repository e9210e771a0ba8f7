import { type RegisterField, registerAddressMap } from '../protocol/registerAddressMap';
import { type SettingCode, switchBits } from '../settings/settingTypes';
import { type CloudSettingCode, settingMap } from './settingMap';

/** Settings that are kept in a register of another name. */
const elsewhere: Partial<Record<SettingCode, RegisterField>> = {
  ...Object.fromEntries(switchBits.map((code) => [code, 'customSwitch'])),
  timeRange: 'toUStartTime',
  chargeManager: 'cycleEnableFlag',
  toUManager: 'cycleEnableFlag',
  powerOn: 'power',
  powerOff: 'power',
};

const isRegister = (code: string): code is RegisterField => code in registerAddressMap;

/** The register that holds a setting; none for a button or a value that the pages reckon themselves. */
export function registerOf(code: CloudSettingCode): RegisterField | undefined {
  return settingMap[code].submitSettingCode ?? elsewhere[code] ?? (isRegister(code) ? code : undefined);
}
