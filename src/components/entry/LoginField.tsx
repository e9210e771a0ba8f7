/*
 * Wraps a text input with its border, its clear and show-password buttons and a message below. The
 * text belongs to the parent: typing and clearing both go through `onChange` and come back as
 * `value`, while the field itself keeps just the focus and whether the letters are hidden. Focus
 * is followed for the field as a whole, including what hangs from it.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { bareInput } from '@/components/kit/bareInput';
import { keepsFocus } from '@/components/kit/keepsFocus';
import { useFocusWithin } from '@/components/kit/useFocusWithin';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { LiveText } from '../kit/LiveText';
import { ClearButton } from './ClearButton';

interface LoginFieldProps
  extends Pick<TextInputProps, 'autoComplete' | 'inputMode' | 'returnKeyType' | 'onSubmitEditing'> {
  label: string;
  value: string;
  onChange: (text: string) => void;
  /**
   * Any text that isn't empty marks the input as invalid and colours the border, besides being
   * shown.
   */
  error?: string;
  /**
   * Read as the starting value of `isSecret` at the first render; after that the eye icon alone
   * changes it.
   */
  isPassword?: boolean;
  onFocusChange?: (isFocused: boolean) => void;
  /** What hangs from the field and belongs to it. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

/** A line to type into on the login page. Room for its message is always there, so that nothing jumps. */
export function LoginField({
  label,
  value,
  onChange,
  error,
  isPassword = false,
  onFocusChange,
  children,
  ref,
  ...others
}: LoginFieldProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  // `leave` is attached to the input and to the outer view, so that focus leaving a child, such as
  // a menu row, is noticed too.
  const { area, isFocused, enter, leave } = useFocusWithin(onFocusChange);
  const [isSecret, setSecret] = useState(isPassword);
  const input = useRef<TextInput>(null);
  // The field needs the input for `clear`, and the parent may need it to move the focus, so the
  // inner ref is passed on. Refs are attached before this runs, hence the cast.
  useImperativeHandle(ref, () => input.current as TextInput);

  const clear = () => {
    onChange('');
    // The clear button is shown just while the field has focus, so typing can go on at once after
    // a press on it.
    input.current?.focus();
  };

  // In the border styles the error comes last and wins over the focus colour. `others` is spread
  // before the ref, value and handlers, so it can't replace them.
  return (
    <View ref={area} onBlur={leave} style={styles.field}>
      <View style={[styles.box, isFocused && { borderColor: buttonColor }, !!error && styles.wrong]}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          submitBehavior="submit"
          {...others}
          ref={input}
          aria-label={label}
          aria-invalid={!!error}
          placeholder={label}
          placeholderTextColor={ink.hint}
          value={value}
          onChangeText={onChange}
          onFocus={enter}
          onBlur={leave}
          secureTextEntry={isSecret}
          cursorColor={buttonColor}
          style={styles.input}
        />
        <View style={styles.icons} {...keepsFocus}>
          {isFocused && value !== '' && <ClearButton onPress={clear} />}
          {isPassword && (
            <CustomIcon
              name={isSecret ? 'icon_app_eye-close_24' : 'icon_app_eye_24'}
              size={22}
              color={ink.hint}
              aria-label={t('base.showPassword')}
              onPress={() => setSecret(!isSecret)}
            />
          )}
        </View>
      </View>
      <LiveText role="alert" numberOfLines={2} style={styles.error}>
        {error}
      </LiveText>
      {children}
    </View>
  );
}

const red = ink.fieldError;

/**
 * The box of 48, a gap of 2 and a message line of 20 make 70, which fits the minimum of 72.
 * AccountList measures its distance from the top of this field, so its 52 must change along with
 * the box.
 */
const styles = myStyleSheet.create({
  field: { minHeight: 72 },
  box: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ink.fieldLine,
    backgroundColor: appTheme.whiteColor,
  },
  wrong: { borderColor: red },
  input: {
    ...bareInput,
    flex: 1,
    height: '100%',
    paddingHorizontal: 14,
    fontSize: 16,
    color: appTheme.fontColor1,
  },
  icons: { flexDirection: 'row', gap: 14, paddingRight: 14 },
  error: { minHeight: 20, marginTop: 2, paddingHorizontal: 2, fontSize: 12, lineHeight: 18, color: red },
});
