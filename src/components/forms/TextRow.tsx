import { useEffect, useRef, useState } from 'react';
import { Platform, Text, TextInput } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { setText } from '@/platform/clipboard';
import { onHide } from '@/platform/keyboard';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { useAccent } from '../kit/accent';
import { PressArea } from '../kit/PressArea';
import { FieldRow } from './FieldRow';
import { fieldEnd } from './fieldEnd';
import type { FieldProps } from './formFieldOption';

interface TextRowProps extends Omit<FieldProps, 'value' | 'onChange' | 'type'> {
  /** What stands in the input. */
  text: string;
  onChangeText: (text: string) => void;
  /** What stands there when nothing can be typed. */
  readText: string;
  /** What the copy icon copies. */
  copyText: string;
  isPassword?: boolean;
  /** The look of the login pages. */
  isLoginStyle?: boolean;
  onFocusChange?: (isFocused: boolean) => void;
  /** Gives up the focus when the phone's keyboard closes. */
  leavesWithKeyboard?: boolean;
}

const log = createLog('forms');

/** These are checked by their pages at every change, so the check must not take the focus from them. */
const keepsFocus = ['ctRate', 'upPowerPct', 'powerFromGrid', 'modbusAddress', 'baudRate'];

/** The row of all fields that are typed in. */
export function TextRow({
  text,
  onChangeText,
  readText,
  copyText,
  isPassword = false,
  isLoginStyle = false,
  onFocusChange,
  leavesWithKeyboard = false,
  mode,
  readOnly,
  disabled = false,
  fieldName = '',
  blurFlag,
  placeholder,
  suffix,
  suffixStyle,
  keyboardType,
  autoCapitalize,
  canCopy = false,
  onSubmitEditing,
  showTitle = true,
  config,
  ...row
}: TextRowProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isSecret, setIsSecret] = useState(isPassword);
  const isReadOnly = readOnly || mode === 'view';
  const isOpen = isReadOnly ? readText !== '' : !!config?.alwaysShowText || isFocused || text !== '';
  const isCompact = row.layout === 'compact';
  const hasCopy = canCopy && copyText !== '';
  const hasEye = isPassword && !isReadOnly;
  const suffixNode = fieldEnd({ placeholder: isOpen ? undefined : placeholder, suffix, suffixStyle, isFocused });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a request
  useEffect(() => {
    if (!keepsFocus.includes(fieldName)) input.current?.blur();
  }, [blurFlag]);

  useEffect(() => (leavesWithKeyboard ? onHide(() => input.current?.blur()) : undefined), [leavesWithKeyboard]);

  const changeFocus = (isNowFocused: boolean) => {
    setIsFocused(isNowFocused);
    onFocusChange?.(isNowFocused);
  };

  const copy = async () => {
    if (await setText(copyText)) showToast({ title: t('base.copySuccess'), type: 'success', duration: 2000 });
    else log.warn('the text could not be copied');
  };

  return (
    <FieldRow
      {...row}
      isOpen={isOpen}
      isFocused={isFocused}
      showTitle={showTitle || text !== ''}
      titleStyle={isLoginStyle && styles.loginTitle}
      // The input itself is what keyboards and screen readers reach.
      press={
        isReadOnly
          ? undefined
          : {
              role: 'none',
              accessible: false,
              tabIndex: -1,
              activeOpacity: disabled ? 1 : undefined,
              onPress: disabled ? undefined : () => input.current?.focus(),
            }
      }
      end={
        (hasCopy || hasEye || suffixNode) && (
          <>
            {hasCopy && <CustomIcon name="icon_app_copy_20" size={20} onPress={copy} aria-label={t('base.copy')} />}
            {suffixNode}
            {hasEye && (
              <PressArea
                role="switch"
                aria-checked={!isSecret}
                aria-label={t('base.showPassword')}
                hitSlop={10}
                onPress={() => setIsSecret(!isSecret)}
              >
                <CustomIcon name={isSecret ? 'icon_app_eye-close_24' : 'icon_app_eye_24'} size={24} color={ink.weak} />
              </PressArea>
            )}
          </>
        )
      }
    >
      {isReadOnly ? (
        isOpen && (
          <Text
            numberOfLines={2}
            style={[styles.text, isCompact && styles.compact, mode !== 'view' && styles.disabled]}
          >
            {readText}
          </Text>
        )
      ) : (
        <TextInput
          ref={input}
          aria-label={row.title ?? placeholder}
          value={text}
          onChangeText={onChangeText}
          onFocus={() => changeFocus(true)}
          onBlur={() => changeFocus(false)}
          onSubmitEditing={onSubmitEditing}
          editable={!disabled}
          secureTextEntry={isSecret}
          autoCapitalize={isPassword ? 'none' : autoCapitalize}
          autoCorrect={false}
          keyboardType={keyboardType}
          placeholder={isOpen ? placeholder : undefined}
          placeholderTextColor={appTheme.labelColor}
          cursorColor={buttonColor}
          selectionColor={Platform.OS === 'ios' ? buttonColor : undefined}
          style={[
            styles.text,
            styles.input,
            isCompact && styles.compact,
            disabled && styles.disabled,
            !isOpen && !isCompact && styles.closed,
          ]}
        />
      )}
    </FieldRow>
  );
}

const styles = myStyleSheet.create({
  loginTitle: { fontSize: 14, color: ink.weak },
  text: { minHeight: 24, fontSize: 16, lineHeight: 24, color: appTheme.fontColor1 },
  input: { lineHeight: undefined, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  compact: { flex: 1, minWidth: 0, fontSize: 14, textAlign: 'right', color: ink.normal },
  disabled: { color: appTheme['--color-sm'] },
  // Over the title, so that a touch and a screen reader find it.
  closed: { ...myStyleSheet.absoluteFillObject },
});
