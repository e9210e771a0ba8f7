import type { ComponentType } from 'react';
import type { SettingCode, SettingDefinition } from '@/device/settings/settingTypes';
import { ButtonCommand } from './ButtonCommand';
import { CustomCommand } from './CustomCommand';
import { DatePickerCommand } from './DatePickerCommand';
import { NumberCommand } from './NumberCommand';
import { RCRPicker } from './RCRPicker';
import { ScanCommand } from './ScanCommand';
import { SelectCommand } from './SelectCommand';
import { SwitchCommand } from './SwitchCommand';
import { TextCommand } from './TextCommand';
import type { CommandProps } from './useCommandFrame';
import type { SettingRow } from './useSettingsPage';

const commands: Partial<Record<SettingDefinition['type'], ComponentType<CommandProps>>> = {
  float: NumberCommand,
  range: NumberCommand,
  switch: SwitchCommand,
  picker: SelectCommand,
  page: CustomCommand,
  button: ButtonCommand,
  toUPage: ButtonCommand,
  datePicker: DatePickerCommand,
  string: TextCommand,
  ipv4: TextCommand,
};

interface SettingCommandProps<Code extends SettingCode> {
  code: Code;
  rowOf: (code: Code) => SettingRow;
  isLast?: boolean;
}

/** The row of a setting, by its type. */
export function SettingCommand<Code extends SettingCode>({ code, rowOf, isLast }: SettingCommandProps<Code>) {
  const row = rowOf(code);
  if (code === 'MPPTScanning') return <ScanCommand row={row} isLast={isLast} />;
  if (row.setting.type === 'RCRMode_picker') {
    return <RCRPicker row={row} rowOf={rowOf as (code: SettingCode) => SettingRow} isLast={isLast} />;
  }
  const Command = commands[row.setting.type];
  return Command && <Command row={row} isLast={isLast} />;
}
