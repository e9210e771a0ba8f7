import type { IdV1 } from '@/core/navigation/params/v1/records';
import { periodsMeet } from '@/device/capabilities/timeOverlap';
import { timeToMinutes } from '@/device/capabilities/timeWords';
import type { TextKey } from '@/i18n/dictionary';
import type { SendSettingParams } from '../../api/deviceSetting';
import type { Edits } from '../commands';
import type { ParameterSettingMap, RawValues } from '../types';

/** A period of the day that a device keeps under a number of its own. */
export interface TimeSlotV1 extends RawValues {
  id: IdV1;
  enable: boolean;
}

/** What is particular to one kind of periods. */
export interface SlotLayout {
  list: 'ChargeDischargeList' | 'LoadManagerTimeArray';
  /** Numbered from 1 by their place in the list, where those out of use may be missing. */
  isCounted?: true;
  start: string;
  end: string;
  /** The settings of a period, its times among them. */
  codes: (catalogue: ParameterSettingMap) => readonly string[];
  most: number;
  /** Told to whoever wants more. */
  tooMany: TextKey;
  /** In minutes. */
  shortest: number;
  /** What a new one holds. */
  fresh: Edits;
  flags: Pick<SendSettingParams, 'timeArrayParam' | 'loadManageTimeArray'>;
  /** Nothing wrong can be pressed to be saved, and no change is left behind; else the press tells what is wrong. */
  isStrict?: true;
  /** Stands behind the times. */
  describe?: (slot: TimeSlotV1, catalogue: ParameterSettingMap) => string;
}

const listOf = (device: RawValues, { list }: SlotLayout) =>
  (Array.isArray(device[list]) ? device[list] : []) as readonly (TimeSlotV1 | null | undefined)[];

const timeOf = (slot: RawValues, code: string) => String(slot[code] ?? '');

/** By their start. */
export function slotsInUse(device: RawValues, layout: SlotLayout): TimeSlotV1[] {
  const slots = listOf(device, layout).flatMap((slot, index) =>
    slot?.enable ? { ...slot, id: layout.isCounted ? index + 1 : slot.id } : [],
  );
  const start = (slot: TimeSlotV1) => timeOf(slot, layout.start);
  return slots.sort((a, b) => Number(start(a) > start(b)) - Number(start(a) < start(b)));
}

/** Where a new one can be kept; nothing when the device names no place for it. */
export function freeSlot(device: RawValues, layout: SlotLayout): IdV1 | undefined {
  const taken = slotsInUse(device, layout).map(({ id }) => String(id));
  const free = listOf(device, layout).flatMap((slot, index) =>
    slot?.enable ? [] : ((layout.isCounted ? index + 1 : slot?.id) ?? []),
  );
  return free.find((id) => !taken.includes(String(id)));
}

/** What is wrong with the times of a period beside the others. */
export function slotFault(
  [startTime, endTime]: readonly [string, string],
  others: readonly TimeSlotV1[],
  { start, end, shortest }: Pick<SlotLayout, 'start' | 'end' | 'shortest'>,
): TextKey | undefined {
  if (startTime === endTime) return 'startAndEndNotSame';
  if (startTime > endTime) return 'startTimeRemind';
  if (timeToMinutes(endTime) - timeToMinutes(startTime) < shortest) return 'timeOver30';
  const meets = (other: TimeSlotV1) =>
    periodsMeet({ startTime, endTime }, { startTime: timeOf(other, start), endTime: timeOf(other, end) });
  return others.some(meets) ? 'timeRepeat' : undefined;
}
