import { CardStyleInterpolators, createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returningRouter } from '@/core/navigation/returningRouter';
import { componentOf } from './componentOf';
import { HeaderBack } from './HeaderBack';
import { headerTop } from './headerTop';
import { pageLayout } from './pageLayout';
import type { RouteNode } from './routes/routeNode';
import { ScreenNodes } from './routes/routeTable';
import { translated } from './routes/translated';

const Stack = createStackNavigator();

const slideIn: StackNavigationOptions = { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS };

/** The one stack through which every page is reached. Its hundreds of entries are not gone through again for each page. */
export const AppStack = memo(function AppStack() {
  const { t } = useI18nFormat();
  const headerStatusBarHeight = headerTop(useSafeAreaInsets());
  const optionsOf = ({ type, options = {} }: RouteNode): StackNavigationOptions =>
    type === 'tab' || type === 'drawer'
      ? { ...slideIn, headerShown: false }
      : { ...translated(options, t), ...slideIn, headerStatusBarHeight, headerLeft: () => <HeaderBack /> };

  return (
    <Stack.Navigator
      initialRouteName="loading"
      screenLayout={pageLayout}
      // In a browser pages would else grow beyond the window, where nothing scrolls them.
      screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
      UNSTABLE_router={returningRouter as never}
    >
      {ScreenNodes.map((node) => (
        <Stack.Screen
          key={node.name}
          name={node.name}
          getId={node.getId}
          getComponent={() => componentOf(node)}
          options={() => optionsOf(node)}
        />
      ))}
    </Stack.Navigator>
  );
});
