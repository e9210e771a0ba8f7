import { isScanned, pressInput, scannedInputs } from '@/device/settings/pvInputs';
import { SwitchCommand } from './SwitchCommand';
import type { CommandProps } from './useCommandFrame';

const titles = [
  'directConnection.inverterRoleSetting.MPPTScanning1',
  'directConnection.inverterRoleSetting.MPPTScanning2',
  'directConnection.inverterRoleSetting.MPPTScanning3',
  'directConnection.inverterRoleSetting.MPPTScanning4',
] as const;

/** The scan for shade: a switch for each PV input, all of them bits of one setting. */
export function ScanCommand({ row, isLast, ...props }: CommandProps) {
  const inputs = scannedInputs(row.context.sn);
  return inputs.map((input) => (
    <SwitchCommand
      {...props}
      key={input}
      isLast={isLast && input === inputs.length}
      row={{
        ...row,
        setting: { ...row.setting, title: titles[input - 1] },
        value: isScanned(row.value, input) ? 1 : 0,
        change: () => row.change(pressInput(input, row.contextNow())),
      }}
    />
  ));
}
