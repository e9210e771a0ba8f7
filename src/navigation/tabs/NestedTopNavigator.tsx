import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { PageBoundary } from '../PageBoundary';
import { pageOf } from '../pages/pageOf';
import type { RouteNode } from '../routes/routeNode';
import { MyTabBarV1 } from './MyTabBarV1';

const Tab = createMaterialTopTabNavigator();

/** Tabs within a legacy page: a node's children side by side under its header. */
export function NestedTopNavigator({ node, params }: { node: RouteNode; params?: object }) {
  const { t } = useI18nFormat();
  const { top } = useSafeAreaInsets();
  const { children = [], options } = node;

  return (
    <View style={{ flex: 1, paddingTop: options?.headerShown === false ? top : 0 }}>
      <Tab.Navigator
        screenOptions={{ lazy: true }}
        screenLayout={({ children: page }) => <PageBoundary>{page}</PageBoundary>}
        tabBar={(props) => <MyTabBarV1 {...props} nodes={children} />}
      >
        {children.map((child) => (
          <Tab.Screen
            key={child.name}
            name={child.name}
            getComponent={() => pageOf(child)}
            initialParams={params}
            // The window's: in the header stands a search.
            options={{ title: child.options?.title && t(child.options.title) }}
          />
        ))}
      </Tab.Navigator>
    </View>
  );
}
