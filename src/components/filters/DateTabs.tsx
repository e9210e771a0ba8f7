/*
 * Draws a row of equally wide tabs, marks the one at the given index and reports the index of a
 * pressed one. It holds no state, so the mark moves only when the parent passes another index.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface DateTabsProps {
  /**
   * `dateType` is also the key in the list, so no two tabs may share one.
   */
  tabs: readonly { name: string; dateType: string }[];
  /**
   * An index outside the list, such as -1, leaves all tabs unmarked.
   */
  active: number;
  disabled: boolean;
  onPress: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The kinds of date, of which one is chosen. */
export function DateTabs({ tabs, active, disabled, onPress, style }: DateTabsProps) {
  const { buttonColor } = useAccent();
  const activeTab = { borderColor: buttonColor, backgroundColor: buttonColor };
  return (
    <View role="tablist" style={[styles.row, style]}>
      {tabs.map(({ name, dateType }, index) => {
        // A press on the marked tab is reported too; the parent decides what that means.
        const isActive = index === active;
        return (
          <PressArea
            key={dateType}
            role="tab"
            aria-selected={isActive}
            disabled={disabled}
            hitSlop={8}
            onPress={() => onPress(index)}
            style={[styles.tab, isActive && activeTab]}
          >
            <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.text, isActive && styles.activeText]}>
              {name}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * The height is fixed at 28, which is why the text may grow by 1.1 at most: a line of 18 becomes
 * 19.8 and still fits between the borders.
 */
const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tab: {
    flex: 1,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: '#D6D6D6',
  },
  text: { fontSize: appTheme.xmFontSize, lineHeight: 18, color: appTheme.fontSecondary },
  activeText: { fontWeight: 'bold', color: appTheme.whiteColor },
});
