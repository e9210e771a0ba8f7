import { View } from 'react-native';
import { FieldRow } from '@/components/forms/FieldRow';
import { Switch } from '@/components/kit/Switch';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useAskedChange } from './useAskedChange';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** On or off. */
export function SwitchCommand(props: CommandProps) {
  const { frame, isDisabled } = useCommandFrame(props);
  const { change, dialog } = useAskedChange(props.row);
  const isOn = Number(props.row.value) === 1;

  return (
    <>
      <FieldRow
        {...frame}
        end={
          <View style={isDisabled && styles.disabled}>
            <Switch
              value={isOn}
              disabled={isDisabled}
              aria-label={frame.title}
              onSwitchChange={() => change(isOn ? 0 : 1)}
            />
          </View>
        }
      />
      {dialog}
    </>
  );
}

const styles = myStyleSheet.create({ disabled: { opacity: 0.4 } });
