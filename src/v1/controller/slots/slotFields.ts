import type { IdV1 } from '@/core/navigation/params/v1/records';
import { timeToMinutes } from '@/device/capabilities/timeWords';
import { type CommandRules, type CommandState, factsOf, isHeld, isNumber, optionsOf } from '../commands';
import type { PollingOutcome } from '../sendSettings';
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

const isTime = (text: string) => !Number.isNaN(timeToMinutes(text));

/** A period is written as a whole: nothing may be missing, and its times have to suit the others. */
export const slotCheck =
  (catalogue: ParameterSettingMap, others: readonly TimeSlotV1[], layout: SlotLayout): CommandRules['check'] =>
  (code, textOf) => {
    const item = catalogue.settingMap?.[code];
    const value = textOf(code);
    const isOffered =
      item?.settingValueType !== 'select' || optionsOf(item, catalogue).some((option) => String(option.code) === value);
    const isOfTimes = code === layout.start || code === layout.end;
    if (!value || !isOffered || (isOfTimes && !isTime(value))) return 'notEmpty';
    const times = [textOf(layout.start), textOf(layout.end)] as const;
    return isOfTimes && times.every(isTime) ? slotFault(times, others, layout) : undefined;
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

/** A period that was sent and not confirmed as a whole. */
export interface SentSlot extends Pick<PollingOutcome, 'failedKeyList'> {
  id: IdV1;
  items: readonly SendItem[];
  /** What the device held there; nothing where the period is new. */
  before?: TimeSlotV1;
}

/** Whether what the device holds now comes from what was sent, so that nobody else has written there. */
export function isAsSent(slot: TimeSlotV1, { items, before, failedKeyList }: SentSlot): boolean {
  const others = items.filter((item) => !isHeld(item, slot, String(item.value))).map(({ settingCode }) => settingCode);
  if (before) return others.every((code) => slot[code] === before[code]);
  const isSwitchedOn = failedKeyList.every((code) => items.some(({ settingCode }) => settingCode === code));
  return !others.length || (isSwitchedOn && others.every((code) => failedKeyList.includes(code)));
}
