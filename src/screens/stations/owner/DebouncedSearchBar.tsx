import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useChange } from '@/components/filters/useChange';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { IconSearch } from '@/components/icons/svgIcons';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import appTheme from '@/theme/appTheme';

interface DebouncedSearchBarProps {
  placeholder?: string;
  /** Each new text that is not empty is put into the field. */
  defaultValue?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

const PAUSE = 500;

/** A search field that tells its text when the user has stopped typing. */
export function DebouncedSearchBar({
  placeholder,
  defaultValue = '',
  onChange,
  onFocus,
  onBlur,
}: DebouncedSearchBarProps) {
  const { t } = useI18nFormat();
  const hint = placeholder ?? t('base.search');
  const [text, setText] = useState(defaultValue);
  const tell = useEffectEvent((changed: string) => onChange?.(changed));
  useChange(defaultValue, () => defaultValue && setText(defaultValue));

  useEffect(() => {
    const timer = setTimeout(() => tell(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <View style={styles.bar}>
      <IconSearch />
      <TextInput
        role="searchbox"
        aria-label={hint}
        placeholder={hint}
        placeholderTextColor="#969696"
        value={text}
        onChangeText={setText}
        onFocus={onFocus}
        onBlur={onBlur}
        style={styles.input}
      />
      {text !== '' && (
        <CustomIcon
          name="icon_app_clear_18"
          size={18}
          color="#969696"
          aria-label={t('base.clear')}
          onPress={() => setText('')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: appTheme['--bg-color-mm'],
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 14,
    color: '#111111',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
