import type { DeviceValues } from '../capabilities/DeviceValues';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { SettingEdits } from './commandTypes';
import type { SettingCode, SettingContext, SettingDefinition } from './settingTypes';

/** By field name. A field without an answer is missing. */
export type WriteOutcomes = Record<string, 'written' | 'refused'>;

export interface Reading {
  values: DeviceValues;
  /** Whether the device has the registers of these settings; all when not given. */
  hasRegisters?(codes: readonly SettingCode[]): boolean;
  /**
   * Written without being confirmed: the device may hold the former value or the new one. Whatever a page shows of these
   * is to be written.
   */
  unsure?: readonly SettingCode[];
}

/** Of the device behind a source: the same through the cloud and at its own link. */
export const serialOf = ({ key }: Pick<RegisterAccess, 'key'>): string => key.split(' ')[1] ?? key;

/** One device, through the cloud or over the direct link. */
export interface RegisterAccess {
  /** Link and serial number, with a blank between them: another device is another page. */
  key: string;
  /** It is written in several steps, which the user must not interrupt. */
  isDirect?: true;
  read(codes: readonly SettingCode[], signal: AbortSignal): Promise<Reading>;
  /** Takes raw register values. What is not "written" in the result is not known to have been written. */
  write(values: { readonly [Field in RegisterField]?: string | number }, signal: AbortSignal): Promise<WriteOutcomes>;
}

export interface SettingsDevice extends RegisterAccess {
  contextOf(values: DeviceValues, edits: SettingEdits): SettingContext;
}

/** A device with the settings that its link knows. */
export interface SettingsSource<Code extends SettingCode = SettingCode> extends SettingsDevice {
  settingMap: Readonly<Record<Code, SettingDefinition>>;
}
