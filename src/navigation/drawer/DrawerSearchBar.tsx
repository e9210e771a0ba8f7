import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { IconSearch } from '@/components/icons/svgIcons';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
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
  const hint = placeholder || t('base.search');
  return (
    <View style={[styles.row, styles.light, { height }, style]}>
      <IconSearch />
      <TextInput
        role="searchbox"
        aria-label={hint}
        placeholder={hint}
        placeholderTextColor={grey}
        value={text}
        onChangeText={setText}
        style={styles.input}
      />
      {text !== '' && (
        <CustomIcon
          name="icon_app_clear_18"
          size={18}
          color={grey}
          aria-label={t('base.reset')}
          onPress={() => setText('')}
        />
      )}
    </View>
  );
}

const grey = appTheme['--color-sm'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  light: { marginHorizontal: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: appTheme['--bg-color-mm'] },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 14,
    color: appTheme.fontColor1,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
