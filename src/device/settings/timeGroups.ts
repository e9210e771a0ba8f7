import type { TextKey } from '@/i18n/dictionary';
import type { DeviceValues } from '../capabilities/DeviceValues';
import type { Period } from '../capabilities/timeOverlap';
import { timeOfWord } from '../capabilities/timeWords';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { Command, RenewedValue } from './commandTypes';
import type { CurrentValue } from './settingTypes';
import { unset } from './shownRegisters';

// Periods of the day that a device holds side by side, each switched on by a bit of one word.

/** Register names that are counted from 1, without their number. */
export type GroupField = RegisterField extends infer Field ? (Field extends `${infer Name}1` ? Name : never) : never;

export interface TimeGroupLayout<Other extends GroupField> {
  count: number;
  /** Bit 0 switches group 1 on. */
  enable: RegisterField;
  start: GroupField;
  end: GroupField;
  others: readonly Other[];
  /** A period that ends when it starts lasts a whole day; else it has no length. */
  hasWholeDays?: true;
  /** As long as the device tells no word for the switches, none is on; else nothing is known of its groups. */
  isOffUntold?: true;
  /** Whether two groups cannot both be on. */
  collide(one: Period, other: Period): boolean;
}

export interface TimeGroup<Other extends GroupField = never> extends Period {
  /** Counted from 1. */
  number: number;
  isOn: boolean;
  wasOn: boolean;
  others: Readonly<Record<Other, CurrentValue>>;
}

export const fieldOf = (name: GroupField, number: number) => `${name}${number}` as RegisterField;

/** What the register of the switches holds when these groups are on. */
export const enableWord = (groups: readonly Pick<TimeGroup, 'number' | 'isOn'>[]): number =>
  groups.reduce((word, { number, isOn }) => word + (isOn ? 2 ** (number - 1) : 0), 0);

const numbersOf = ({ count }: { count: number }) => Array.from({ length: count }, (_, i) => i + 1);

export const groupFields = <Other extends GroupField>(layout: TimeGroupLayout<Other>): RegisterField[] => [
  layout.enable,
  ...numbersOf(layout).flatMap((number) =>
    [layout.start, layout.end, ...layout.others].map((name) => fieldOf(name, number)),
  ),
];

/** The groups as a device holds them; none when it does not tell which are on. */
export function groupsOf<Other extends GroupField>(
  layout: TimeGroupLayout<Other>,
  values: DeviceValues,
): TimeGroup<Other>[] {
  const word = values[layout.enable] ?? (layout.isOffUntold ? 0 : undefined);
  if (word === undefined) return [];
  return numbersOf(layout).map((number) => {
    const held = (name: GroupField) => values[fieldOf(name, number)] as CurrentValue;
    const isOn = ((Number(word) >> (number - 1)) & 1) === 1;
    return {
      number,
      isOn,
      wasOn: isOn,
      startTime: timeOfWord(Number(held(layout.start) ?? unset)),
      endTime: timeOfWord(Number(held(layout.end) ?? unset)),
      others: Object.fromEntries(layout.others.map((name) => [name, held(name)])) as Record<Other, CurrentValue>,
    };
  });
}

/** A group that is to be switched, or to be switched on with other times. */
export type SwitchedGroup = Pick<TimeGroup, 'number' | 'isOn'> & Partial<Period>;

/**
 * What the register of the switches takes for these groups: the others stay as the device holds them by then. One that
 * has come on meanwhile may be in the way.
 */
export const renewedSwitches = <Other extends GroupField>(
  layout: TimeGroupLayout<Other>,
  switched: readonly SwitchedGroup[],
): RenewedValue => ({
  reads: groupFields(layout),
  valueFor(held): number | TextKey {
    const groups = groupsOf(layout, held);
    if (!groups.length) return Number.NaN;
    const changes = new Map(switched.map((group) => [group.number, group]));
    const next = groups.map((group) => ({ ...group, ...changes.get(group.number) }));
    const on = next.filter(({ isOn }) => isOn);
    const begins = on.filter(({ number, wasOn }) => !wasOn || changes.get(number)?.startTime);
    const isInTheWay = begins.some((group) =>
      on.some((other) => other.number !== group.number && layout.collide(group, other)),
    );
    return isInTheWay ? 'directConnection.chargeManager.daySelectError' : enableWord(next);
  },
});

/** Switches a group on that is saved with these times. */
export const switchOn = <Other extends GroupField>(
  layout: TimeGroupLayout<Other>,
  { number, startTime, endTime }: Pick<TimeGroup, 'number'> & Period,
  groups: readonly TimeGroup<Other>[],
): Command => ({
  field: layout.enable,
  value: enableWord(groups.map((group) => ({ number: group.number, isOn: group.wasOn || group.number === number }))),
  renewed: renewedSwitches(layout, [{ number, isOn: true, startTime, endTime }]),
});
