import { registerAddressMap } from '../protocol/registerAddressMap';
import { anyDevice } from './anyDevice';
import { registerOf } from './registerOf';
import { type CloudSettingCode, settingMap } from './settingMap';
import { forDevice } from './settingTexts';
import type { RangeText } from './settingTypes';

export interface RelayScale {
  /** Shown value = register value / coefficient. */
  coefficient: number;
  /** Its lower bound has the decimals of the shown value; empty: as many as there are. */
  range: RangeText | '';
}

function readScales(): Map<string, RelayScale> {
  const scales = new Map<string, RelayScale>();
  for (const code of Object.keys(settingMap) as CloudSettingCode[]) {
    const setting = settingMap[code];
    const register = registerOf(code);
    if (!register || scales.has(registerAddressMap[register])) continue;
    const isNumber = 'settingValueCoeff' in setting;
    scales.set(registerAddressMap[register], {
      coefficient: isNumber ? setting.settingValueCoeff : 1,
      range: isNumber ? forDevice(setting.settingValueDesc, anyDevice) : '',
    });
  }
  return scales;
}

let scales: Map<string, RelayScale> | undefined;

/** How a register that was read through the cloud is scaled; an empty record when its descriptor decides. */
export function relayScale(address: string): Partial<RelayScale> {
  scales ??= readScales();
  return scales.get(address) ?? {};
}
