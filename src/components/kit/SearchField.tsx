import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { IconSearch } from '@/components/icons/svgIcons';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { bareInput } from './bareInput';

interface SearchFieldProps extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const grey = appTheme['--color-sm'];

/** A search box with a way to empty it. */
export function SearchField({ value, onChange, placeholder, height = 40, style, ...focus }: SearchFieldProps) {
  const { t } = useI18nFormat();
  const hint = placeholder || t('base.search');
  return (
    <View style={[styles.box, { height }, style]}>
      <IconSearch />
      <TextInput
        role="searchbox"
        aria-label={hint}
        placeholder={hint}
        placeholderTextColor={grey}
        value={value}
        onChangeText={onChange}
        style={styles.input}
        {...focus}
      />
      {value !== '' && (
        <CustomIcon
          name="icon_app_clear_18"
          size={18}
          color={grey}
          aria-label={t('base.clear')}
          onPress={() => onChange('')}
        />
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: appTheme['--bg-color-mm'],
  },
  input: { ...bareInput, flex: 1, height: '100%', fontSize: 14, color: appTheme.fontColor1 },
});
