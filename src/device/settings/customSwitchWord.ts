import type { DeviceValues } from '../capabilities/DeviceValues';
import { type SwitchBit, switchBits } from './settingTypes';

/** The eight switches that pages show, bit 0 first. */
export const usedSwitchBits: readonly SwitchBit[] = switchBits.slice(0, 8);

/** The switch states that the register `customSwitch` holds. */
export function splitCustomSwitch(word: number): Partial<Record<SwitchBit, 0 | 1>> {
  return Object.fromEntries(usedSwitchBits.map((code, bit) => [code, (word >> bit) & 1]));
}

/** What is written: the high word marks the changed switches, the low word holds the state of all of them. */
export function customSwitchWord(read: DeviceValues, changed: DeviceValues): number {
  return usedSwitchBits.reduce((word, code, bit) => {
    const isOn = Number(changed[code] ?? read[code]) === 1;
    return word + (code in changed ? 2 ** (bit + 16) : 0) + (isOn ? 2 ** bit : 0);
  }, 0);
}
