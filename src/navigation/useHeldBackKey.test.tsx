import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import type { RouteName } from '@/core/navigation/RouteParams';
import { currentRouteName, navigate, navigationRef, useRouteName } from '@/core/navigation/rootNavigation';
import { useHeldBackKey } from './useHeldBackKey';

const Stack = createStackNavigator();
const Nothing = () => null;
const names = ['station', 'help', 'directConnection', 'directConnection/paramSetting/powerControll'];

function Follower() {
  useRouteName();
  useHeldBackKey();
  return null;
}

test('the back key leaves no page at a device, and every other one', () => {
  const press = { type: 'hardwareBackPress', timeStamp: 0 };
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.push(handler);
    return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
  });
  const goAndPress = (name: string) => {
    act(() => navigate(name as RouteName));
    act(() => void [...handlers].reverse().find((handler) => handler(press)));
    return currentRouteName();
  };
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          {names.map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <Follower />
    </>,
  );

  expect(goAndPress('help')).toBe('station');
  for (const name of names.slice(2)) expect(goAndPress(name)).toBe(name);
  act(() => navigationRef.navigate('station', undefined, { pop: true }));
  expect(goAndPress('help')).toBe('station');
});
