import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { useAccent } from './accent';
import { PressArea } from './PressArea';

interface SwitchProps {
  value?: boolean;
  disabled?: boolean;
  /** The owner turns `value`. */
  onSwitchChange?: () => void;
  'aria-label'?: string;
}

export function Switch({ value = false, disabled, onSwitchChange, 'aria-label': label }: SwitchProps) {
  const { buttonColor } = useAccent();
  return (
    <PressArea
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onSwitchChange?.()}
      hitSlop={11}
      style={[styles.track, value && [styles.on, { backgroundColor: buttonColor }]]}
    >
      <View style={styles.knob} />
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  track: { width: 40, height: 22, padding: 2, borderRadius: 11, alignItems: 'flex-start', backgroundColor: '#D9D9D9' },
  on: { alignItems: 'flex-end' },
  knob: { width: 18, height: 18, borderRadius: 9, backgroundColor: ink.paper },
});
