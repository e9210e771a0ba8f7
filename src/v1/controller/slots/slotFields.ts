import { type CommandRules, type CommandState, factsOf, isNumber, optionsOf } from '../commands';
import type { ParameterSettingMap, SendItem } from '../types';
import type { Command } from '../useCommands';
import { writtenNumber } from '../valueRules';
import { type SlotLayout, slotFault, type TimeSlotV1 } from './slotRules';

/** The settings of a period hang on each other alone, whatever the catalogue says of the device's own ones. */
export function slotCatalogue(catalogue: ParameterSettingMap, codes: readonly string[]): ParameterSettingMap {
  const items = codes.flatMap((code) => {
    const item = catalogue.settingMap?.[code];
    const preJudgment = code === 'chargingmodeselection' ? 'chargedischargeselection' : '';
    return item ? [[code, { ...item, settable: true, preJudgment }]] : [];
  });
  return { ...catalogue, settingMap: Object.fromEntries(items) };
}

/** A period is written as a whole: nothing may be missing, and its times have to suit the others. */
export const slotCheck =
  (catalogue: ParameterSettingMap, others: readonly TimeSlotV1[], layout: SlotLayout): CommandRules['check'] =>
  (code, textOf) => {
    const item = catalogue.settingMap?.[code];
    const value = textOf(code);
    const isChoice = item?.settingValueType === 'select';
    const isKnown = isChoice ? optionsOf(item, catalogue).some((option) => String(option.code) === value) : !!value;
    if (!isKnown) return 'notEmpty';
    const times = [textOf(layout.start), textOf(layout.end)] as const;
    const isTime = code === layout.start || code === layout.end;
    return isTime && times.every(Boolean) ? slotFault(times, others, layout) : undefined;
  };

/** What is sent of a period: all its settings as the server's catalogue has them, changed or not. */
export const slotItems = (rows: readonly Command[], { settingMap }: ParameterSettingMap, held: CommandState) =>
  rows.map(({ item, value, name }): SendItem & { orgValue?: string; orgValueName?: string } => {
    const before = factsOf(held, { codes: [] }, item.settingCode);
    return {
      ...(settingMap?.[item.settingCode] ?? item),
      value: isNumber(item) ? (writtenNumber(value, item) ?? '') : value,
      valueName: name,
      orgValue: before?.value,
      orgValueName: before?.name,
    };
  });
