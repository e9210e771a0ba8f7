import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { SearchInput } from './SearchInput';

interface SearchProps {
  value?: string;
  onChange?: (text: string) => void;
  /** Called by the keyboard's search key. */
  onSearch?: () => void;
  placeholder?: string;
  placeholderTextColor?: string;
  backgroundColor?: string;
  height?: number;
  /** A busy sign, say, in place of the button that empties the box. */
  rightIcon?: ReactNode;
}

/** A search box within a white band. */
export const Search = memo(function Search({
  value = '',
  placeholderTextColor = appTheme.labelColor,
  backgroundColor = appTheme.gapColor,
  height = 40,
  onSearch,
  ...others
}: SearchProps) {
  return (
    <View style={styles.container}>
      <SearchInput
        value={value}
        icon={<CustomIcon name="icon_app_search_20" size={22} color={appTheme.labelColor} style={styles.icon} />}
        placeholderTextColor={placeholderTextColor}
        style={[styles.box, { height, backgroundColor }]}
        textStyle={styles.text}
        onSubmitEditing={onSearch}
        {...others}
      />
    </View>
  );
});

const styles = myStyleSheet.create({
  container: { flex: 1, borderRadius: 8 },
  box: { paddingRight: 10 },
  icon: { marginHorizontal: 10 },
  text: { fontSize: 16 },
});
