import { FieldRow } from '@/components/forms/FieldRow';
import Switch from '@/components/kit/Switch';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { isScanned, pressInput, scannedInputs } from '@/device/settings/pressInput';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

const titles = {
  1: 'directConnection.inverterRoleSetting.MPPTScanning1',
  2: 'directConnection.inverterRoleSetting.MPPTScanning2',
  3: 'directConnection.inverterRoleSetting.MPPTScanning3',
  4: 'directConnection.inverterRoleSetting.MPPTScanning4',
} as const;

/** The scan for shade: one switch for each PV input, all of them bits of one setting. */
export function ScanCommand(props: CommandProps) {
  const { t } = useI18nFormat();
  const { value, context, change } = props.row;
  const { frame, isDisabled } = useCommandFrame(props);
  const inputs = scannedInputs(context.sn);

  return inputs.map((input) => {
    const title = t(titles[input as keyof typeof titles]);
    return (
      <FieldRow
        key={input}
        {...frame}
        title={title}
        isLast={frame.isLast && input === inputs.length}
        end={
          <Switch
            value={isScanned(value, input)}
            disabled={isDisabled}
            aria-label={title}
            onSwitchChange={() => change(pressInput(input, context))}
          />
        }
      />
    );
  });
}
