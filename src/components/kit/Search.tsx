import { memo, type ReactNode } from 'react';
import { TextInput, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { bareInput } from './bareInput';

interface SearchProps {
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  placeholderTextColor?: string;
  backgroundColor?: string;
  height?: number;
  /** A busy sign or a clear button at the right end. */
  rightIcon?: ReactNode;
}

export const Search = memo(function Search({
  value = '',
  onChange,
  placeholder,
  placeholderTextColor = appTheme.labelColor,
  backgroundColor = appTheme.gapColor,
  height = 40,
  rightIcon,
}: SearchProps) {
  const { t } = useI18nFormat();
  const hint = placeholder ?? t('base.search');
  return (
    <View style={styles.container}>
      <View style={[styles.box, { height, backgroundColor }]}>
        <CustomIcon name="icon_app_search_20" size={22} color={appTheme.labelColor} style={styles.icon} />
        <TextInput
          role="searchbox"
          aria-label={hint}
          value={value}
          onChangeText={onChange}
          placeholder={hint}
          placeholderTextColor={placeholderTextColor}
          style={styles.input}
        />
        {rightIcon}
      </View>
    </View>
  );
});

const styles = myStyleSheet.create({
  container: { flex: 1, borderRadius: 8 },
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  icon: { marginHorizontal: 10 },
  input: { ...bareInput, flex: 1, height: '100%', fontSize: 16, color: appTheme.fontColor1 },
});
