import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { IconSearch } from '@/components/icons/svgIcons';
import { bareInput } from '@/components/kit/bareInput';
import { SearchField } from '@/components/kit/SearchField';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

export interface SearchBarHandle {
  clearSearchQuery: () => void;
}

interface DrawerSearchBarProps extends Omit<TextInputProps, 'onChange' | 'style' | 'ref'> {
  /** Told the text after every change, and once at the start. */
  onChange: (text: string) => void;
  /** Any other than "light" is a plain field of the parent's own. */
  mode?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<SearchBarHandle>;
}

export function DrawerSearchBar({
  placeholder,
  defaultValue,
  value,
  onChange,
  mode = 'light',
  height = 40,
  style,
  ref,
  ...others
}: DrawerSearchBarProps) {
  const { t } = useI18nFormat();
  const [text, setText] = useState('');
  const given = value || defaultValue;
  const tellParent = useEffectEvent(onChange);

  useEffect(() => {
    if (given) setText(given);
  }, [given]);
  useEffect(() => tellParent(text), [text]);
  useImperativeHandle(ref, () => ({ clearSearchQuery: () => setText('') }), []);

  if (mode !== 'light') {
    const hint = placeholder || t('base.pleaseEnter');
    return (
      <View style={[styles.row, style]}>
        <IconSearch />
        <TextInput aria-label={hint} placeholder={hint} defaultValue={text} style={styles.input} {...others} />
      </View>
    );
  }
  return <SearchField value={text} onChange={setText} placeholder={placeholder} height={height} style={style} />;
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: { ...bareInput, flex: 1, height: '100%', fontSize: 14, color: appTheme.fontColor1 },
});
