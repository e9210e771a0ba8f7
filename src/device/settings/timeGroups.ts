import type { Period } from '../capabilities/timeOverlap';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { CurrentValue } from './settingTypes';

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
