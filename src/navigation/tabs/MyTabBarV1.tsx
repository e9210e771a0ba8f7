import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { type ComponentProps, useState } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import type { RouteNode, TabIcons } from '../routes/routeNode';
import { BouncingIcon, bounce } from './BouncingIcon';
import { isTabOffered } from './isTabOffered';
import { type TabNavigation, tabPress } from './tabPress';

type Told = 'tabBarAccessibilityLabel' | 'tabBarButtonTestID';

interface MyTabBarV1Props {
  state: Pick<BottomTabBarProps['state'], 'routes' | 'index'>;
  descriptors: Record<string, { options: Pick<BottomTabNavigationOptions, Told> }>;
  navigation: TabNavigation;
  /** Node i belongs to route i. */
  nodes: (RouteNode & { isAnimated?: boolean })[];
  /** The node whose tabs these are. */
  routeName?: string;
  placement?: 'top' | 'bottom';
}

/** The tabs of the legacy interface, empty until it is logged in. */
export function MyTabBarV1({ state, descriptors, navigation, nodes, routeName, placement = 'top' }: MyTabBarV1Props) {
  const { t } = useI18nFormat();
  const { bottom } = useSafeAreaInsets();
  const session = useStore(({ commonV1 }) => commonV1);
  const isOnTop = placement === 'top';

  return (
    <View role="tablist" style={[styles.bar, isOnTop ? styles.topBar : [styles.bottomBar, { paddingBottom: bottom }]]}>
      {session.token !== '' &&
        state.routes.map((route, index) => {
          if (!isTabOffered(route.name, routeName, session)) return null;
          const { tabBarAccessibilityLabel, tabBarButtonTestID } = descriptors[route.key].options;
          const { title: key, tabIcons } = nodes[index].options ?? {};
          const title = key && t(key);
          const isFocused = state.index === index;
          return (
            <TabItem
              key={route.key}
              title={title}
              icons={tabIcons}
              isAnimated={nodes[index].isAnimated}
              isFocused={isFocused}
              isOnTop={isOnTop}
              aria-label={tabBarAccessibilityLabel ?? title}
              testID={tabBarButtonTestID}
              onPress={() => tabPress(navigation, route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            />
          );
        })}
    </View>
  );
}

interface TabItemProps extends ComponentProps<typeof Pressable> {
  title?: string;
  icons?: TabIcons;
  isAnimated?: boolean;
  isFocused: boolean;
  isOnTop: boolean;
  onPress: () => void;
}

function TabItem({ title, icons, isAnimated, isFocused, isOnTop, onPress, ...others }: TabItemProps) {
  const [run] = useState(() => new Animated.Value(0));
  const color = isFocused ? themeV1.buttonColor : themeV1.labelColor;
  const glyph = (isFocused && icons?.selected) || icons?.unselected;
  const icon = glyph ? <Icon name={glyph as ComponentProps<typeof Icon>['name']} size={26} color={color} /> : null;
  const press = () => {
    onPress();
    if (isAnimated) void bounce(run);
  };

  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      onPress={press}
      {...others}
      style={[styles.tab, isOnTop && styles.topTab, isOnTop && isFocused && styles.underlined]}
    >
      {icon && isAnimated ? <BouncingIcon run={run}>{icon}</BouncingIcon> : icon}
      {!!title && <Text style={{ color, fontSize: isOnTop ? 14 : 10 }}>{title}</Text>}
    </Pressable>
  );
}

const styles = myStyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderColor: themeV1.lineColor },
  topBar: { marginHorizontal: themeV1.pagePadding, borderBottomWidth: 0.5 },
  bottomBar: { paddingTop: 3, borderTopWidth: 0.5 },
  tab: { flex: 1, alignItems: 'center', paddingTop: 6, paddingBottom: 14 },
  topTab: { paddingTop: 14, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  underlined: { borderBottomColor: themeV1.buttonColor },
});
