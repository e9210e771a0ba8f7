import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import type { RouteNode } from '../routes/routeNode';
import { tabPress } from './tabPress';

/** The row of tabs at the bottom: an icon and a word each. */
export function MyTabBar({ state, descriptors, navigation, nodes }: BottomTabBarProps & { nodes: RouteNode[] }) {
  const { t } = useI18nFormat();
  const { bottom } = useSafeAreaInsets();

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {state.routes.map((route, index) => {
        const { title, tabIcons } = nodes[index].options ?? {};
        const isFocused = state.index === index;
        const color = isFocused ? appTheme.buttonColor : appTheme.fontColor1;
        const label = title ? t(title) : '';
        const { tabBarAccessibilityLabel, tabBarButtonTestID } = descriptors[route.key].options;
        return (
          <PressArea
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            aria-label={tabBarAccessibilityLabel ?? label}
            testID={tabBarButtonTestID}
            onPress={() => tabPress(navigation, route, isFocused)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            activeOpacity={0.6}
            style={styles.tab}
          >
            {tabIcons && (
              <CustomIcon
                name={(isFocused ? tabIcons.selected : tabIcons.unselected) as CustomIconName}
                size={28}
                color={isFocused ? appTheme.buttonColor : undefined}
              />
            )}
            {label !== '' && (
              <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.label, { color }]}>
                {label}
              </Text>
            )}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = myStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 3,
    backgroundColor: ink.paper,
    borderTopWidth: 0.5,
    borderTopColor: ink.line,
  },
  tab: { flex: 1, alignItems: 'center', paddingTop: 6, paddingBottom: 12, outlineOffset: -3 },
  // Tall enough for the dots of an "Ü" in every font.
  label: { fontSize: 10, lineHeight: 14 },
});
