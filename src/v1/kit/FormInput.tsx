import { type ReactNode, use, useRef, useState } from 'react';
import { Text, TextInput, type TextInputProps, View } from 'react-native';
import { ClearButton } from '@/components/entry/ClearButton';
import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { bareInput } from '@/components/kit/bareInput';
import { keepsFocus } from '@/components/kit/keepsFocus';
import { LiveText } from '@/components/kit/LiveText';
import { PressArea } from '@/components/kit/PressArea';
import { RequiredMark } from '@/components/kit/rowParts';
import { useFocusWithin } from '@/components/kit/useFocusWithin';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { themeV1 } from '../brand/themeV1';
import { LockedFields } from './LockedFields';

export interface FormInputProps
  extends Pick<
    TextInputProps,
    'autoCapitalize' | 'autoComplete' | 'keyboardType' | 'maxLength' | 'placeholder' | 'onSubmitEditing'
  > {
  value?: string;
  type?: 'number' | 'decimal' | 'password';
  labelText?: string;
  isRequired?: boolean;
  errMessage?: string;
  /** Shows a way to empty the field while it is being typed in. */
  clearable?: boolean;
  disabled?: boolean;
  /** The card is white, as the field is elsewhere. */
  isOnCard?: boolean;
  /** A line below the text in place of a box. */
  isLine?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: () => ReactNode;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Opens what the value is chosen from; nothing is typed then. */
  onPress?: () => void;
}

/** The field of the legacy forms. Room for its message is always there, so that nothing jumps. */
export function FormInput({
  value = '',
  type,
  labelText,
  isRequired = false,
  errMessage,
  clearable = false,
  disabled: isDisabled = false,
  isOnCard = false,
  isLine = false,
  leftIcon,
  rightIcon,
  placeholder,
  onChange,
  onFocus,
  onBlur,
  onPress,
  ...others
}: FormInputProps) {
  const { t } = useI18nFormat();
  const input = useRef<TextInput>(null);
  const disabled = use(LockedFields) || isDisabled;
  const { area, isFocused, enter, leave } = useFocusWithin();
  const [isSecret, setSecret] = useState(type === 'password');
  const label = labelText ?? placeholder;
  const box = [
    styles.box,
    isOnCard && styles.onCard,
    isLine && styles.onLine,
    isFocused && styles.focused,
    !!errMessage && styles.wrong,
  ];

  return (
    <View>
      {labelText && (
        <View style={styles.labelRow}>
          {isRequired && <RequiredMark />}
          <Text style={styles.label}>{labelText}</Text>
        </View>
      )}
      {onPress ? (
        <PressArea
          aria-label={[label, value].filter(Boolean).join(', ')}
          shade="area"
          disabled={disabled}
          onPress={onPress}
          style={box}
        >
          {leftIcon}
          <Text numberOfLines={2} style={[styles.text, styles.chosen, !value && styles.hint]}>
            {value || placeholder}
          </Text>
          {rightIcon?.()}
        </PressArea>
      ) : (
        <View ref={area} onBlur={leave} style={box}>
          {leftIcon}
          <TextInput
            ref={input}
            keyboardType={type === 'number' || type === 'decimal' ? numberKeyboard : undefined}
            autoCapitalize={type === 'password' || others.keyboardType === 'email-address' ? 'none' : undefined}
            autoCorrect={false}
            {...others}
            aria-label={label}
            aria-invalid={!!errMessage}
            placeholder={placeholder}
            placeholderTextColor={ink.hint}
            value={value}
            editable={!disabled}
            secureTextEntry={isSecret}
            onChangeText={onChange}
            onFocus={() => {
              enter();
              onFocus?.();
            }}
            onBlur={(event) => {
              leave(event);
              onBlur?.();
            }}
            style={[styles.text, styles.input, disabled && styles.locked]}
          />
          <View style={styles.icons} {...keepsFocus}>
            {clearable && isFocused && !disabled && value !== '' && (
              <ClearButton
                onPress={() => {
                  onChange?.('');
                  input.current?.focus();
                }}
              />
            )}
            {type === 'password' && (
              <CustomIcon
                name={isSecret ? 'icon_app_eye-close_24' : 'icon_app_eye_24'}
                size={22}
                color={ink.hint}
                aria-label={t('base.showPassword')}
                onPress={() => setSecret(!isSecret)}
              />
            )}
            {rightIcon?.()}
          </View>
        </View>
      )}
      <LiveText role="alert" style={styles.error}>
        {errMessage}
      </LiveText>
    </View>
  );
}

const styles = myStyleSheet.create({
  labelRow: { flexDirection: 'row', marginBottom: 4 },
  label: {
    flexShrink: 1,
    fontSize: themeV1.sFontSize,
    lineHeight: 18,
    fontWeight: 'bold',
    color: themeV1.fontSecondary,
  },
  box: {
    minHeight: themeV1.baseHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
    backgroundColor: themeV1.whiteColor,
  },
  onCard: { backgroundColor: themeV1.gapColor },
  onLine: {
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    borderColor: themeV1.lineColor,
    backgroundColor: 'transparent',
  },
  focused: { borderColor: themeV1.inputFocusColor },
  wrong: { borderColor: themeV1.errTipsColor },
  text: { flex: 1, fontSize: themeV1.mFontSize, color: themeV1.fontPrimary },
  input: { ...bareInput, alignSelf: 'stretch' },
  chosen: { lineHeight: 20 },
  hint: { color: ink.hint },
  locked: { color: themeV1.fontSecondary },
  icons: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  error: {
    minHeight: 24,
    paddingTop: 2,
    paddingBottom: 6,
    paddingHorizontal: 10,
    fontSize: 12,
    lineHeight: 16,
    color: ink.fieldError,
  },
});
