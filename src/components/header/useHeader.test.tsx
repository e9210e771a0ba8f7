import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useHeader } from './useHeader';

const Stack = createStackNavigator();
const headerTitle = jest.fn(() => null);
let show: (text: string) => void;

function Page() {
  const [text, setText] = useState('Save');
  show = setText;
  useHeader({ right: !!text && <Text>{text}</Text> });
  return null;
}

test('a button changes and goes with its page, and only then are headers drawn anew', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="page" component={Page} options={{ headerTitle }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  headerTitle.mockClear();
  act(() => show('Skip'));
  expect(screen.queryByText('Save')).toBeNull();
  expect(screen.getByText('Skip')).toBeOnTheScreen();
  expect(headerTitle).not.toHaveBeenCalled();

  act(() => show(''));
  expect(screen.queryByText('Skip')).toBeNull();
});
