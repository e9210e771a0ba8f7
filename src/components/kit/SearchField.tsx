import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { IconSearch } from '@/components/icons/svgIcons';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { SearchInput } from './SearchInput';

interface SearchFieldProps extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** The search box above a list of stations. */
export const SearchField = ({ height = 40, style, ...others }: SearchFieldProps) => (
  <SearchInput
    icon={<IconSearch />}
    placeholderTextColor={appTheme['--color-sm']}
    style={[styles.box, { height }, style]}
    textStyle={styles.text}
    {...others}
  />
);

const styles = myStyleSheet.create({
  box: { gap: 8, marginHorizontal: 16, paddingHorizontal: 12, backgroundColor: appTheme['--bg-color-mm'] },
  text: { fontSize: 14 },
});
