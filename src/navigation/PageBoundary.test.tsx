import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import * as crashReports from '@/platform/crashReports';
import { pageLayout } from './pageLayout';

const Stack = createStackNavigator();
let isBroken: boolean;
// Jest would wait for the buttons' guard against double taps.
jest.useFakeTimers();

const Home = () => <Text>home</Text>;
function Page() {
  if (isBroken) throw new Error('no station');
  return <Text>station</Text>;
}

test('a page that fails is reported, can be tried again and left; the pages beneath go on', () => {
  isBroken = true;
  const report = jest.spyOn(crashReports, 'report');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }} screenLayout={pageLayout}>
        <Stack.Screen name="owner" component={Home} />
        <Stack.Screen name="/station/edit" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigate('/station/edit', { type: 'edit', stationId: '1' }));
  expect(screen.getByText('Something went wrong on this page.')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: 'no station' }));

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('station')).toBeOnTheScreen();

  isBroken = true;
  act(() => navigate('/station/edit', { type: 'edit', stationId: '2' }));
  fireEvent.press(screen.getAllByText('Back').at(-1)!);
  expect(screen.getByText('home')).toBeOnTheScreen();
  expect(navigationRef.getCurrentRoute()?.name).toBe('owner');
});
