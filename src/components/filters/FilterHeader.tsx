/*
 * Puts a search box beside a button that opens the filters. Text, open state and the filtered mark
 * all come from the parent, and every action goes back to it. Props that are not picked out here
 * pass straight to the search box.
 */
import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { SearchTextInput } from './SearchTextInput';

export interface FilterHeaderProps {
  /**
   * Gives access to the header's own view, for instance to measure it. `collapsable={false}` below
   * keeps that view on Android, which may otherwise drop views that only do layout.
   */
  ref?: Ref<View>;
  text?: string;
  placeholder?: string;
  showClear?: boolean;
  /**
   * Puts a gap of 16 in place of the button, as wide as the padding on the left.
   */
  hideFilter?: boolean;
  /** Marks the filter icon with a dot. */
  isFiltered: boolean;
  /**
   * Only tells screen readers whether the filters are expanded; the look stays the same.
   */
  isOpen: boolean;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onFilterPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The search box with the filter icon. */
export function FilterHeader({
  ref,
  text,
  hideFilter,
  isFiltered,
  isOpen,
  onFilterPress,
  style,
  ...search
}: FilterHeaderProps) {
  const { t } = useI18nFormat();
  return (
    <View ref={ref} collapsable={false} style={[styles.header, style]}>
      <SearchTextInput {...search} value={text} style={styles.search} />
      {hideFilter ? (
        <View style={styles.gap} />
      ) : (
        <PressArea aria-label={t('base.filter')} aria-expanded={isOpen} onPress={onFilterPress} style={styles.filter}>
          <View>
            <CustomIcon name="icon_app_filter_24" size={24} color={ink.normal} />
            {isFiltered && <View testID="filter-dot" style={styles.dot} />}
          </View>
        </PressArea>
      )}
    </View>
  );
}

/**
 * No padding on the right, because the 50 wide button brings its own: the icon of 24 leaves 13 on
 * each side. The dot is placed against the view around the icon, so it sits on the icon's corner
 * and not on the button's.
 */
const styles = myStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 16, paddingBottom: 10, paddingLeft: 16 },
  search: { flex: 1 },
  gap: { width: 16 },
  filter: { width: 50, height: 40, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: appTheme.whiteColor,
    backgroundColor: appTheme.errorTextColor,
  },
});
