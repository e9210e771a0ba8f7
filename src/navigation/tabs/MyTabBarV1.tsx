import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from '@/core/store/store';
import appTheme from '@/theme/appTheme';
import type { RouteNode } from '../routes/routeNode';
import { tabPress } from './tabPress';

/** The text tabs on top of a legacy page, empty until the legacy interface is logged in. */
export function MyTabBarV1({ state, descriptors, navigation }: MaterialTopTabBarProps & { nodes: RouteNode[] }) {
  const isLoggedIn = useStore(({ commonV1 }) => Boolean(commonV1.token));

  return (
    <View role="tablist" style={styles.bar}>
      {isLoggedIn &&
        state.routes.map((route, index) => {
          const isFocused = state.index === index;
          const { title } = descriptors[route.key].options;
          return (
            <Pressable
              key={route.key}
              role="tab"
              aria-selected={isFocused}
              onPress={() => tabPress(navigation, route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={[styles.tab, isFocused && styles.focused]}
            >
              <Text style={[styles.label, isFocused && styles.focusedLabel]}>{title}</Text>
            </Pressable>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: appTheme.pagePadding,
    borderBottomWidth: 0.5,
    borderBottomColor: appTheme.lineColor,
  },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 14 },
  focused: { borderBottomWidth: 2, borderBottomColor: appTheme.buttonColor },
  label: { fontSize: 14, color: appTheme.labelColor },
  focusedLabel: { color: appTheme.buttonColor },
});
