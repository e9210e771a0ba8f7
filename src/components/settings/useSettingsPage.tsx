import type { CurrentValue, SettingCode, SettingContext, SettingDefinition } from '@/device/settings/settingTypes';

/** "offline": nothing can be changed now; "readOnly": not by this user, who gets no Confirm button. */
export type Access = 'offline' | 'readOnly' | undefined;

/** All that a row shows of its setting, and the way to change it. */
export interface SettingRow<Code extends SettingCode = SettingCode> {
  code: Code;
  setting: SettingDefinition;
  context: SettingContext;
  value: CurrentValue;
  /** Why the value cannot be sent. */
  message?: string;
  isDisabled: boolean;
  change(value: string | number): void;
}
