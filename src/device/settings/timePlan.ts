import { wordOfTime } from '../capabilities/timeWords';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { coverterCmd, decodeRelayBody, type RelayBody } from './relayBody';
import { isWholeMode, paramsOf, type WorkMode, workModeOf, workModeRegisters } from './workModeParams';

// The time-of-use plan of a storage inverter: slots of the day, each with a work mode. The device keeps them in groups,
// and every slot twice: in plan 1, which is shown, and in plan 2.

/** One slot. */
export interface ToUSlot extends WorkMode {
  /** Tells the slots of a list apart; the first one read has 0. */
  id: number;
  /** "08:00-10:30"; the day ends at "23:59". "--" as long as nobody has told it. */
  timeRange: string;
  /** What a slot with an unknown mode was read from: it is written again as it was. */
  registers?: RelayBody;
}

/** A time-of-use plan as the cloud keeps it. */
export interface StoredPlan {
  /** One body for each group of slots, switched on or off. */
  params: readonly RelayBody[];
  interval?: unknown;
}

export interface TimePlan {
  /** By their start. */
  slots: readonly ToUSlot[];
  /** In minutes. */
  interval: number;
  /** How many groups have to be written so that none of the present slots stays in force. */
  groupCount: number;
}

export const MOST_SLOTS = 24;
export const intervals = [15, 30, 60] as const;

/** Switched off, and nothing else in it. */
const emptyGroup = coverterCmd({
  toUTimeGroupEnableFlag: 0,
  toUStartTime: 0,
  toUEndTime: 0,
  toUWorkMode: 0,
  toUUpPower: 0,
  toUParameter3: 0,
  toUParameter4: 0,
  toUParameter5: 0,
  toUParameter6: 0,
  toUParameter7: 0,
  toUParameter8: 0,
});

const numberIn = (group: RelayBody, field: 'toUTimeGroupEnableFlag' | 'toUPlanID' | 'toUTimeGroupID') =>
  Number.parseInt(group[registerAddressMap[field]] ?? '', 16);

const isInForce = (group: RelayBody) => numberIn(group, 'toUTimeGroupEnableFlag') === 1;

export const slotsInForce = (groups: readonly RelayBody[]): RelayBody[] =>
  groups.filter((group) => isInForce(group) && numberIn(group, 'toUPlanID') === 1);

/** Not only times of the day: what else a word holds comes back as the same word. */
const timeOf = (word: number) => [word >> 8, word & 0xff].map((part) => String(part).padStart(2, '0')).join(':');

export function slotOf(registers: RelayBody, id: number): ToUSlot {
  const { toUStartTime, toUEndTime } = decodeRelayBody(registers);
  const times = [toUStartTime, toUEndTime].filter((word) => typeof word === 'number');
  const timeRange = times.length === 2 ? times.map(timeOf).join('-') : '--';
  const slot = { id, timeRange, ...workModeOf(registers) };
  return paramsOf(slot).length ? slot : { ...slot, registers };
}

/** What a slot says beside its times and its mode. */
const parameters = ['toUUpPower', 'toUParameter3', 'toUParameter4', 'toUParameter5'] as const;

/** Says all that is written of it. What the device has not told would be written as 0. */
export const isWholeSlot = (slot: ToUSlot): boolean => {
  const { registers, timeRange } = slot;
  if (timeRange === '--') return false;
  return registers ? parameters.every((field) => registers[registerAddressMap[field]]) : isWholeMode(slot);
};

export const endsOf = ({ timeRange }: Pick<ToUSlot, 'timeRange'>) => timeRange.split('-') as [string, string];

export const sortByTimeRange = (slots: readonly ToUSlot[]): ToUSlot[] =>
  [...slots].sort((a, b) => Number(a.timeRange > b.timeRange) - Number(a.timeRange < b.timeRange));

export function timePlanOf({ params, interval }: StoredPlan): TimePlan {
  const slots = slotsInForce(params).map(slotOf);
  // What the cloud has never been told of may hold anything.
  const numbers = params.filter(isInForce).map((group) => numberIn(group, 'toUTimeGroupID') + 1);
  return {
    slots: sortByTimeRange(slots),
    interval: intervals.find((minutes) => minutes === Number(interval)) ?? 30,
    groupCount: params.length ? Math.max(slots.length, ...numbers.filter(Number.isFinite)) : MOST_SLOTS,
  };
}

function slotRegisters(slot: ToUSlot): RelayBody {
  if (slot.registers) return slot.registers;
  const [toUStartTime, toUEndTime] = endsOf(slot).map(wordOfTime);
  return { ...coverterCmd({ toUTimeGroupEnableFlag: 1, toUStartTime, toUEndTime }), ...workModeRegisters(slot) };
}

/** All groups as they are to be written: the slots in both plans, and nothing in what is left of them. */
export function planRegisters(slots: readonly ToUSlot[], groupCount: number): RelayBody[] {
  const groups = sortByTimeRange(slots).map(slotRegisters);
  const numbers = Array.from({ length: Math.max(groups.length, groupCount) }, (_, number) => number);
  return [1, 2].flatMap((toUPlanID) =>
    numbers.map((toUTimeGroupID) => ({
      ...emptyGroup,
      ...groups[toUTimeGroupID],
      ...coverterCmd({ toUPlanID, toUTimeGroupID }),
    })),
  );
}
