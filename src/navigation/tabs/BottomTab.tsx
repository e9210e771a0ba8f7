import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import { returningRouter } from '@/core/navigation/returningRouter';
import { store } from '@/core/store/store';
import { HeaderBack } from '../HeaderBack';
import { headerTop } from '../headerTop';
import { pageLayout } from '../pageLayout';
import { pageOf } from '../pages/pageOf';
import type { RouteNode } from '../routes/routeNode';
import { findNode } from '../routes/routeTable';
import { translated } from '../routes/translated';
import { isTabOffered } from './isTabOffered';
import { MyTabBar } from './MyTabBar';
import { MyTabBarV1 } from './MyTabBarV1';

const Tab = createBottomTabNavigator();

// In a browser a covered tab lies behind the shown one, where the Tab key would still find it.
const covered = { visibility: 'hidden' } as object;

/** The bottom tabs of the node that this route is named after. */
export function BottomTab() {
  const { t } = useI18nFormat();
  const headerStatusBarHeight = headerTop(useSafeAreaInsets());
  const route = useRoute();
  const { options, children = [] } = findNode(route.name)!;
  const isLegacy = isLegacyRoute(route.name);
  // Other tabs put their arrow there themselves; the homes have none.
  const hasArrow = isLegacy && !route.name.startsWith('/pages/tabbar');
  // The station may be given to the tab in front alone; the others show the same one.
  const params = { ...route.params, ...(route.params as { params?: object } | undefined)?.params };
  const first =
    children.find(({ name }) => name === 'distributor/station') ??
    children.find(({ name }) => isTabOffered(name, route.name, store.getState().commonV1)) ??
    children[0];

  const optionsOf = (node: RouteNode) => translated(node.options ?? {}, t) as object;

  return (
    <Tab.Navigator
      initialRouteName={first.name}
      backBehavior="initialRoute"
      screenLayout={pageLayout}
      screenOptions={({ navigation, route: { key } }) => {
        const { routes, index } = navigation.getState();
        return {
          ...(translated(options ?? { headerShown: false }, t) as object),
          headerStatusBarHeight,
          ...(hasArrow && { headerLeft: () => <HeaderBack /> }),
          sceneStyle: routes[index].key !== key && covered,
        };
      }}
      tabBar={(props) =>
        isLegacy ? (
          <MyTabBarV1 {...props} nodes={children} routeName={route.name} placement="bottom" />
        ) : (
          <MyTabBar {...props} nodes={children} />
        )
      }
      UNSTABLE_router={returningRouter as never}
    >
      {children.map((node) =>
        node.tabBarPosition === 'top' ? (
          <Tab.Screen key={node.name} name={node.name} options={optionsOf(node)}>
            {() => {
              const { NestedTopNavigator } = require('./NestedTopNavigator');
              return <NestedTopNavigator node={node} params={route.params} />;
            }}
          </Tab.Screen>
        ) : (
          <Tab.Screen
            key={node.name}
            name={node.name}
            getComponent={() => pageOf(node)}
            initialParams={params}
            options={optionsOf(node)}
          />
        ),
      )}
    </Tab.Navigator>
  );
}
