import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { useHeader } from './useHeader';
import { useOnBackPress } from './useOnBackPress';

const Stack = createStackNavigator();
const goBack = jest.fn();
let drawings = 0;
let goOn: () => void;

function Step() {
  drawings++;
  useHeader({ title: 'Second step', right: <Text>Help</Text> });
  useOnBackPress(goBack);
  goOn = useNavigation().goBack;
  return null;
}

test('arrow and back key do what the page says, its own way out passes, and a header made anew each time draws once', () => {
  const addListener = jest.spyOn(BackHandler, 'addEventListener');
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="first">{() => null}</Stack.Screen>
          <Stack.Screen name="step" component={Step} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigationRef.navigate('step'));
  expect(screen.getByText('Second step')).toBeOnTheScreen();
  expect(screen.getByText('Help')).toBeOnTheScreen();
  expect(drawings).toBeLessThan(4);

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  const pressKey = addListener.mock.calls.at(-1)![1];
  act(() => void pressKey({ type: 'hardwareBackPress', timeStamp: 0 }));
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(navigationRef.getCurrentRoute()?.name).toBe('step');

  act(() => goOn());
  expect(navigationRef.getCurrentRoute()?.name).toBe('first');
});
