import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { bareInput } from '@/components/kit/bareInput';
import { msgDescFormatter } from '@/core/format/formatHelpers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { LiveText } from '../kit/LiveText';
import { useCommandFrame } from './useCommandFrame';
import { useNumberText } from './useNumberText';
import type { SettingRow } from './useSettingsPage';

/** A small box for a number, for the cells of a table. */
export function PercentInput({ row }: { row: SettingRow }) {
  const { frame, isDisabled, unit, placeholder } = useCommandFrame({ row });
  const { text, onChangeText, onLeave } = useNumberText(row, 0);
  const [isFocused, setFocused] = useState(false);

  return (
    <View>
      <View style={styles.line}>
        <TextInput
          aria-label={frame.title}
          value={text}
          placeholder={msgDescFormatter(placeholder)}
          placeholderTextColor={ink.weak}
          cursorColor={appTheme.buttonColor}
          keyboardType={numberKeyboard}
          editable={!isDisabled}
          onChangeText={onChangeText}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            onLeave();
          }}
          style={[
            styles.input,
            isFocused && styles.focused,
            isDisabled && styles.disabled,
            !!row.message && styles.wrong,
          ]}
        />
        <Text style={styles.unit}>{unit}</Text>
      </View>
      {!!row.message && (
        <LiveText role="alert" style={styles.message}>
          {row.message}
        </LiveText>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  input: {
    ...bareInput,
    width: 80,
    height: 34,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ink.line,
    fontSize: 14,
    color: ink.strong,
  },
  focused: { borderColor: appTheme.buttonColor },
  disabled: { color: ink.weak },
  wrong: { borderColor: ink.error },
  unit: { fontSize: 12, color: ink.normal },
  message: { maxWidth: 96, fontSize: 12, lineHeight: 18, color: ink.error },
});
