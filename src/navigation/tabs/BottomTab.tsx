import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returningRouter } from '@/core/navigation/returningRouter';
import { pageOf } from '../pages/pageOf';
import { findNode } from '../routes/routeTable';
import { translated } from '../routes/translated';
import { MyTabBar } from './MyTabBar';

const Tab = createBottomTabNavigator();

/** The bottom tabs of the node that this route is named after. */
export function BottomTab() {
  const { t } = useI18nFormat();
  const route = useRoute();
  const { options, children = [] } = findNode(route.name)!;
  const first = children.find(({ name }) => name === 'distributor/station') ?? children[0];

  return (
    <Tab.Navigator
      initialRouteName={first.name}
      backBehavior="initialRoute"
      screenOptions={translated(options ?? { headerShown: false }, t) as object}
      tabBar={(props) => <MyTabBar {...props} nodes={children} />}
      UNSTABLE_router={returningRouter as never}
    >
      {children.map((node) =>
        node.tabBarPosition === 'top' ? (
          <Tab.Screen key={node.name} name={node.name}>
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
            initialParams={route.params}
            options={translated(node.options ?? {}, t) as object}
          />
        ),
      )}
    </Tab.Navigator>
  );
}
