import type { DeviceValues } from '../capabilities/DeviceValues';
import { scanWord } from './pvInputs';
import type { SettingContext, SettingTable } from './settingTypes';
import { toShown } from './toShown';

const isNumber = (value: unknown) => value !== undefined && value !== null && Number.isFinite(Number(value));

/** A register that was never set. */
export const unset = 65535;

/** As pages show them, the registers that hold more than a scaled number: shares of a power, grid periods, addresses. */
export function shownRegisters(
  registers: DeviceValues,
  settingMap: SettingTable,
  context: SettingContext,
): DeviceValues {
  const shown: Record<string, string | number> = {};
  for (const [code, setting] of Object.entries(settingMap)) {
    const isConverted = setting.type === 'ipv4' || ('conversion' in setting && !!setting.conversion);
    const register = registers[code];
    if (isConverted && isNumber(register) && Number(register) !== unset) {
      shown[code] = toShown(setting, Number(register), context);
    }
  }
  if (isNumber(registers.MPPTScanning)) shown.MPPTScanning = scanWord(Number(registers.MPPTScanning));
  return shown;
}
