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
}
