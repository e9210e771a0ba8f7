import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { exchange } from '@/api/exchange';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import EmailChange from './EmailChange';
import ForgotPassword from './ForgotPassword';
import PasswordChange from './PasswordChange';
import Register from './Register';

jest.mock('@/api/exchange', () => ({ exchange: jest.fn() }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/fetch/pause', () => ({ pause: () => new Promise(() => {}) }));
jest.mock('@/v1/kit/questions', () => ({ askConsent: async () => '2026-05-01 10:00:00' }));
jest.mock('@/v1/core/LoginAgain', () => {
  const { Text } = require('react-native');
  return { LoginAgain: ({ title }: { title: string }) => <Text>{title}</Text> };
});

const Stack = createStackNavigator();
const before = 'old@example.com';
const after = 'new@example.com';

/**
 * A server that does what is asked for at the path when the line goes dead. Once that is back, it refuses a second try:
 * codes hold once, and the old password no longer does.
 */
function goDeadAfter(lost: string): { mendLine: () => void } {
  let [isDone, isDead] = [false, false];
  jest.mocked(exchange).mockImplementation(async (address) => {
    const path = new URL(address).pathname;
    const isRefused = isDone ? /checkCode|updatePassword/.test(path) : path.endsWith('/login/manager');
    if (path.endsWith(lost) && !isDone) [isDone, isDead] = [true, true];
    if (isDead) return { status: 0, body: undefined, message: '' };
    const body = isRefused
      ? { code: '1010001', msg: 'Incorrect' }
      : { code: '200', data: { email: isDone ? after : before } };
    return { status: 200, body, message: '' };
  });
  return {
    mendLine: () => {
      isDead = false;
    },
  };
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const isTold = (text: string) =>
  !!screen.queryByText(text) ||
  jest.mocked(showToast).mock.calls.some(([toast]) => typeof toast === 'object' && toast.title === text);

interface Step {
  texts: Record<string, string>;
  button: string;
}

const code = { 'Verification code': '123456' };
const repeated = { 'Repeat password': 'Cloudy2' };

test.each<[name: string, page: ComponentType, path: string, steps: Step[], told: string]>([
  [
    'a forgotten password',
    ForgotPassword,
    '/tourist/forget',
    [{ texts: { Email: after, ...code, 'New password': 'Cloudy2', ...repeated }, button: 'OK' }],
    'Changes saved',
  ],
  [
    'a registration',
    Register,
    '/tourist/register',
    [
      {
        texts: { 'User name': 'Rita', 'First name': 'Rita', Email: after, ...code, Password: 'Cloudy2', ...repeated },
        button: 'Register',
      },
    ],
    'Account created',
  ],
  [
    'a password',
    PasswordChange,
    '/sysUser/updatePassword',
    [{ texts: { 'Current password': 'Sunny1', 'New password': 'Cloudy2', ...repeated }, button: 'OK' }],
    'Password changed',
  ],
  [
    'an address',
    EmailChange,
    '/sysUser/updateEmail',
    [
      { texts: { Password: 'Sunny1' }, button: 'Next' },
      { texts: { 'New email': after, ...code }, button: 'OK' },
    ],
    'Email changed',
  ],
])(
  '%s: a change whose answer got lost is made all the same, whatever the second try brings',
  async (_, page, path, steps, told) => {
    jest.mocked(showToast).mockClear();
    const { mendLine } = goDeadAfter(path);
    store.dispatch(caseReducer.updateState({ token: 'mine', userInfo: { id: 7, email: before } }));
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="page" component={page} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    for (const { texts, button } of steps) {
      for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
      await press(button);
    }
    expect(isTold(told)).toBe(false);
    mendLine();
    await press(steps.at(-1)!.button);
    await waitFor(() => expect(isTold(told)).toBe(true));
  },
);
