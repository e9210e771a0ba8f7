import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { exchange } from '@/api/exchange';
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

/** A server that does what is asked for at the path, and whose answer to that gets lost. */
function loseAnswer(lost: string): void {
  let isDone = false;
  jest.mocked(exchange).mockImplementation(async (address) => {
    const path = new URL(address).pathname;
    if (path.endsWith(lost)) {
      isDone = true;
      return { status: 0, body: undefined, message: '' };
    }
    const isRefused = path.endsWith('/login/manager') && !isDone;
    const body = isRefused
      ? { code: '1010001', msg: 'Password incorrect' }
      : { code: '200', data: { email: isDone ? after : before } };
    return { status: 200, body, message: '' };
  });
}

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
])('%s that was changed counts as changed though the answer got lost', async (_, page, path, steps, told) => {
  jest.mocked(showToast).mockClear();
  loseAnswer(path);
  store.dispatch(caseReducer.updateState({ token: 'mine', userInfo: { id: 7, email: before } }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="page" component={page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  for (const { texts, button } of steps) {
    for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
    await act(async () => void fireEvent.press(screen.getByRole('button', { name: button })));
  }
  await waitFor(() => {
    const isToast = jest
      .mocked(showToast)
      .mock.calls.some(([toast]) => typeof toast === 'object' && toast.title === told);
    expect(isToast || !!screen.queryByText(told)).toBe(true);
  });
});
