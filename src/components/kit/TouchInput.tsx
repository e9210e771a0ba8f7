import { useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  Text,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { useAccent } from './accent';
import { bareInput } from './bareInput';
import { LiveText } from './LiveText';
import { RequiredMark, rowLines } from './rowParts';

/** What is wrong with a text; empty or false when nothing is. */
type Verdict = string | false | null | undefined;

interface TouchInputProps {
  title?: string;
  value?: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  showRequire?: boolean;
  borderTop?: boolean;
  borderBottom?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  verify?: (text: string) => Verdict;
  onTextChange?: (text: string, verdict: Verdict) => void;
}

/** A line of a form to type into. */
export function TouchInput({
  title,
  value,
  placeholder,
  keyboardType = 'default',
  showRequire = false,
  borderTop = false,
  borderBottom = false,
  containerStyle,
  textStyle,
  verify,
  onTextChange,
}: TouchInputProps) {
  const [error, setError] = useState<Verdict>();
  const [isFocused, setFocused] = useState(false);
  const { buttonColor } = useAccent();

  const change = (text: string) => {
    const verdict = verify?.(text);
    onTextChange?.(text, verdict);
    setError(verdict);
  };

  return (
    <View style={[styles.row, containerStyle, rowLines(borderTop, borderBottom)]}>
      <View style={styles.titleRow}>
        {showRequire && <RequiredMark />}
        <Text style={[styles.title, textStyle]}>{title}</Text>
      </View>
      <View style={[styles.box, isFocused && { borderColor: buttonColor }, !!error && styles.wrong]}>
        <TextInput
          aria-label={title}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={appTheme.labelColor}
          keyboardType={keyboardType}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
      </View>
      {!!error && (
        <LiveText role="alert" style={styles.error}>
          {error}
        </LiveText>
      )}
    </View>
  );
}

const red = ink.error;

const styles = myStyleSheet.create({
  row: { width: '100%', minHeight: 70, paddingTop: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: ink.normal },
  box: { width: '100%', marginTop: 10, borderBottomWidth: 1, borderColor: ink.line },
  wrong: { borderColor: red },
  input: { ...bareInput, minHeight: 30, marginVertical: 5, fontSize: 14, color: ink.strong },
  error: { marginTop: 10, fontSize: 12, color: red },
});
