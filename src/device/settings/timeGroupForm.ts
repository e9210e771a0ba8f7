import type { TextKey } from '@/i18n/dictionary';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { timeOfWord } from '../capabilities/timeWords';
import type { Command } from './commandTypes';
import type { SettingDefinition, SettingTable, TimeSetting } from './settingTypes';
import { unset } from './shownRegisters';
import type { SettingsDevice, SettingsSource } from './source';
import { fieldOf, type GroupField, groupFields, switchOn, type TimeGroup, type TimeGroupLayout } from './timeGroups';
import { withoutUnset } from './withoutUnset';

/** How one group is edited: as a page of settings that is written as a whole. */
export interface TimeGroupForm<Other extends GroupField = GroupField> extends TimeGroupLayout<Other> {
  /** In their order on the page. */
  settingsOf(number: number): SettingTable;
  /** What the registers take for which the page shows no value. */
  unshown: Partial<Record<GroupField, number>>;
  /** Told to whoever confirms without a choice that is easily overlooked. */
  questions?: readonly (readonly [GroupField, TextKey])[];
  /** A group is not saved as it was read. */
  needsChange?: true;
  /** Only what was changed is listed. The switch, and what `others` names but the page does not show, stay as they are. */
  keepsRest?: true;
}

/** One group of a device: a settings page shows its times as they are read on a clock. */
export function timeGroupSource<Other extends GroupField>(
  device: SettingsDevice,
  form: TimeGroupForm<Other>,
  number: number,
): SettingsSource {
  const settingMap = form.settingsOf(number) as SettingsSource['settingMap'];
  return {
    ...device,
    key: `${device.key} ${form.start}${number}`,
    settingMap,
    async read(_codes, signal) {
      const { values } = await device.read(groupFields(form), signal);
      const shown = Object.entries(settingMap).map(([field, { type }]) => {
        const value = values[field] ?? null;
        if (type === 'datePicker') return [field, timeOfWord(Number(value ?? unset))];
        return [field, Number(value) === unset ? undefined : value];
      });
      return { values: withoutUnset({ ...values, ...Object.fromEntries(shown) }, settingMap) };
    },
  };
}

/** What saves a group: all its registers. Most forms also switch it on; the other groups stay as the device holds them. */
export function timeGroupCommands<Other extends GroupField>(
  form: TimeGroupForm<Other>,
  number: number,
  shown: readonly Command[],
  groups: readonly TimeGroup<Other>[],
): Command[] {
  const timeOf = (name: GroupField) => {
    const word = shown.find(({ field }) => field === fieldOf(name, number))?.value;
    return timeOfWord(Number(word ?? unset));
  };
  const edited = { number, startTime: timeOf(form.start), endTime: timeOf(form.end) };
  const held: DeviceValues = groups[number - 1]?.others ?? {};
  const unshown = Object.entries(form.unshown)
    .map(([name, value]): Command => {
      const kept = held[name];
      // Never set is a value as well; not told is none.
      const rest = kept === undefined ? value : Number(kept ?? Number.NaN);
      return { field: fieldOf(name as GroupField, number), value: form.keepsRest ? rest : value };
    })
    .filter(({ field }) => shown.every((command) => command.field !== field));
  return form.keepsRest ? [...shown, ...unshown] : [...shown, switchOn(form, edited, groups), ...unshown];
}

const time = (title: TextKey): TimeSetting => ({ type: 'datePicker', title, isRequired: true });
export const startTime = time('directConnection.quickSetting.startTime');
export const endTime = time('directConnection.quickSetting.endTime');

/** The settings of a group, by the names of their registers without the number. */
export const numbered = (number: number, settings: Partial<Record<GroupField, SettingDefinition>>): SettingTable =>
  Object.fromEntries(Object.entries(settings).map(([name, setting]) => [`${name}${number}`, setting]));
