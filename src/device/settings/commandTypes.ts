import type { TextKey } from '@/i18n/dictionary';
import type { DeviceValues } from '../capabilities/DeviceValues';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { SettingCode } from './settingTypes';

/** What was changed, as it is shown or typed. An undefined entry is no change. */
export type SettingEdits = { readonly [Code in SettingCode]?: string | number };

export interface SendLine {
  /** The setting, or whatever else tells the lines apart. */
  code: string;
  title: string;
  value?: string;
}

/** A register to be written, and what the send sheet lists for it; without lines it goes along unseen. */
export interface Command {
  field: RegisterField;
  value: string | number;
  lines?: readonly SendLine[];
  /** For a word whose bits others may have switched since it was read. */
  renewed?: RenewedValue;
}

/** A value that is worked out from what the device holds just before it is written. */
export interface RenewedValue {
  reads: readonly SettingCode[];
  /** A text tells why it can't be written any more. */
  valueFor(held: DeviceValues): number | TextKey;
}

export interface SendOutcome {
  /** The codes of the lines that are not known to have succeeded. */
  failed: readonly string[];
  /** An answer was lost: they may have been done all the same. */
  isUnclear?: boolean;
  /** Why they have not succeeded, in the user's language. */
  problem?: string;
}
