import { pause } from '@/core/fetch/pause';
import { floatCalculator } from '@/core/format/floatCalculator';
import { directConnect } from '@/core/session/sessionGlobals';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { readFields, writeFields } from '../link/fields';
import type { FieldValues } from '../protocol/registerRuns';
import { splitCustomSwitch, usedSwitchBits } from '../settings/customSwitchWord';
import type { SettingCode, SwitchBit } from '../settings/settingTypes';
import { shownRegisters } from '../settings/shownRegisters';
import type { SettingsSource } from '../settings/source';
import { withoutUnset } from '../settings/withoutUnset';
import { directSettingContext } from './directSettingContext';
import { type DirectSettingCode, settingMap } from './settingMap';

/** So long a device tells the former state of its switches. */
const switchTime = 2000;

const isBit = (code: SettingCode) => usedSwitchBits.includes(code as SwitchBit);

/** Other pages of the session go by what was read last. */
function tellSession({ deviceRole, antiRefluxState }: FieldValues): void {
  if (typeof deviceRole === 'number') directConnect.deviceRole = deviceRole;
  if (typeof antiRefluxState === 'number') directConnect.antiRefluxState = antiRefluxState;
}

function shownValues(fields: FieldValues): DeviceValues {
  const values: Record<string, unknown> = { ...fields };
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === 'string') values[name] = value.replace(/\0+$/, '');
  }
  // The limit comes in percent, the register counts thousandths.
  const { upPowerPct } = fields;
  const registers = { ...fields, upPowerPct: upPowerPct && floatCalculator.accMul(upPowerPct, 10) };
  Object.assign(values, shownRegisters(registers, settingMap, directSettingContext(values)));
  if (typeof fields.customSwitch === 'number') Object.assign(values, splitCustomSwitch(fields.customSwitch));
  return withoutUnset(values, settingMap);
}

/** The settings of the device in session. Once the session has moved on to another one, nothing is read or written. */
export function directSource(): SettingsSource<DirectSettingCode> {
  const { sn } = directConnect;
  const checkDevice = () => {
    if (directConnect.sn !== sn) throw new Error('The session has moved on to another device.');
  };
  return {
    key: `direct ${sn}`,
    isDirect: true,
    settingMap,
    contextOf: directSettingContext,

    async read(codes, signal) {
      checkDevice();
      const names = codes.map((code) => (isBit(code) ? 'customSwitch' : code));
      const fields = await readFields([...new Set(names)], { signal });
      checkDevice();
      tellSession(fields);
      return { values: shownValues(fields) };
    },

    async write(values, signal) {
      checkDevice();
      const outcomes = await writeFields(values, { signal });
      if ('customSwitch' in values) await pause(switchTime, signal);
      return outcomes;
    },
  };
}
