import { type StyleProp, Text, type TextStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useAccent } from '../accent';
import { PressArea } from '../PressArea';

interface DialogButtonProps {
  text: string;
  /** The accent when not told. */
  color?: string;
  onPress?: () => void;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** One of the buttons that share the row at a dialog's foot. */
export function DialogButton({ text, color, onPress, disabled, textStyle }: DialogButtonProps) {
  const { buttonColor } = useAccent();
  return (
    <PressArea shade="area" disabled={disabled} onPress={onPress} activeOpacity={0.5} style={styles.button}>
      <Text style={[styles.text, { color: color ?? buttonColor }, disabled && styles.disabled, textStyle]}>{text}</Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  button: { flex: 1, minHeight: 48, paddingVertical: 8, paddingHorizontal: 8, justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  disabled: { opacity: 0.4 },
});
