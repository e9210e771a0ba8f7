import { type ReactNode, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { bareInput } from './bareInput';
import { focusRing } from './focusRing';

interface SearchInputProps
  extends Pick<TextInputProps, 'onFocus' | 'onBlur' | 'placeholderTextColor' | 'onSubmitEditing'> {
  value: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  /** Stands before the text. */
  icon: ReactNode;
  /** At the right end in place of the button that empties the box. */
  rightIcon?: ReactNode;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** What `Search` and `SearchField` have in common. */
export function SearchInput({
  value,
  onChange,
  placeholder,
  icon,
  rightIcon,
  style,
  textStyle,
  onFocus,
  onBlur,
  ...others
}: SearchInputProps) {
  const { t } = useI18nFormat();
  const [hasFocus, setHasFocus] = useState(false);
  const hint = placeholder || t('base.search');
  const clear = (
    <CustomIcon
      name="icon_app_clear_18"
      size={18}
      color={ink.weak}
      aria-label={t('base.clear')}
      onPress={() => onChange?.('')}
    />
  );
  return (
    <View style={[styles.box, style, hasFocus && focusRing]}>
      {icon}
      <TextInput
        role="searchbox"
        returnKeyType="search"
        aria-label={hint}
        placeholder={hint}
        value={value}
        onChangeText={onChange}
        onFocus={(event) => {
          setHasFocus(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setHasFocus(false);
          onBlur?.(event);
        }}
        style={[styles.input, textStyle]}
        {...others}
      />
      {rightIcon ?? (value !== '' && clear)}
    </View>
  );
}

const styles = myStyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  input: { ...bareInput, flex: 1, height: '100%', color: appTheme.fontColor1 },
});
