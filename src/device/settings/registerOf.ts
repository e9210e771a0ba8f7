import { type RegisterField, registerAddressMap } from '../protocol/registerAddressMap';
import { settingMap } from './settingMap';
import { type SettingCode, type SettingTable, switchBits } from './settingTypes';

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
export function registerOf(code: SettingCode): RegisterField | undefined {
  return (
    (settingMap as SettingTable)[code]?.submitSettingCode ?? elsewhere[code] ?? (isRegister(code) ? code : undefined)
  );
}
