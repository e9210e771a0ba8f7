import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { bareInput } from '../kit/bareInput';
import { focusRing } from '../kit/focusRing';
import { keepsFocus } from '../kit/keepsFocus';

export interface TextBoxProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  value?: string;
  placeholder?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  /** Shows a button that empties the text, while there is any. */
  showClear?: boolean;
  /** Of the whole row. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputRef?: Ref<TextInput>;
}

/** A grey row to type one line into. Its placeholder ends in an ellipsis where the row is too short for it. */
export function TextBox({
  value = '',
  placeholder,
  placeholderStyle,
  showClear = false,
  style,
  inputStyle,
  inputRef,
  icon,
  textStart,
  ...others
}: TextBoxProps & { icon?: ReactNode; textStart: number }) {
  const { t } = useI18nFormat();
  const hint = placeholder ?? t('base.search');
  const input = useRef<TextInput>(null);
  const [hasFocus, setHasFocus] = useState(false);
  useImperativeHandle(inputRef, () => input.current as TextInput);

  const clear = () => {
    others.onChangeText?.('');
    // Owners take the text when the box is left, so it must be entered for that.
    input.current?.focus();
  };

  return (
    <View style={[styles.row, style, hasFocus && focusRing]}>
      {value === '' && (
        <Text
          aria-hidden
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.placeholder, { left: textStart }, placeholderStyle]}
        >
          {hint}
        </Text>
      )}
      {icon}
      <TextInput
        aria-label={hint}
        {...others}
        ref={input}
        value={value}
        onFocus={(event) => {
          setHasFocus(true);
          others.onFocus?.(event);
        }}
        onBlur={(event) => {
          setHasFocus(false);
          others.onBlur?.(event);
        }}
        style={[styles.input, { paddingLeft: textStart }, inputStyle]}
      />
      {showClear && value !== '' && (
        <View {...keepsFocus}>
          <PressArea tabIndex={-1} aria-label={t('base.clear')} hitSlop={10} onPress={clear} style={styles.clear}>
            <CustomIcon name="icon_app_clear_24" size={18} color={appTheme.grayIconColor} />
          </PressArea>
        </View>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { height: 40, flexDirection: 'row', alignItems: 'center', borderRadius: 8, backgroundColor: ink.line },
  placeholder: {
    position: 'absolute',
    right: 4,
    fontSize: 14,
    lineHeight: 20,
    color: appTheme.fontSecondary,
    pointerEvents: 'none',
  },
  input: {
    ...bareInput,
    flex: 1,
    height: '100%',
    paddingRight: 12,
    fontSize: 14,
    color: appTheme.fontColor1,
  },
  clear: { width: 24, height: 24, marginRight: 16, alignItems: 'center', justifyContent: 'center' },
});
