import { getLuBySn } from '@/device/capabilities/getCurrentDeviceInfo';
import { pressInput } from '@/device/settings/pvInputs';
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
  const inputs = titles.slice(0, getLuBySn(row.context.sn));
  return inputs.map((title, index) => (
    <SwitchCommand
      {...props}
      key={title}
      isLast={isLast && index === inputs.length - 1}
      row={{
        ...row,
        setting: { ...row.setting, title },
        value: (Number(row.value) >> index) & 1,
        change: () => row.change(pressInput(index + 1, row.context)),
      }}
    />
  ));
}
