import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { CloudError } from '@/api/CloudError';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { getUserInfoById, updateUserInfo } from '@/v1/api/userApiV1';
import { useOwnNames } from './useOwnNames';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/v1/api/userApiV1', () => ({ getUserInfoById: jest.fn(), updateUserInfo: jest.fn() }));
jest.useFakeTimers();

const user = { id: 7, username: 'olivia', firstName: 'Olivia', lastName: 'Owner' };
const sent = () => jest.mocked(updateUserInfo).mock.calls.map(([fields]) => fields);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const Stored = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

function open() {
  const { result, unmount } = renderHook(() => useOwnNames(), { wrapper: Stored });
  const type = (name: 'username' | 'lastName', text: string) => act(() => result.current.input(name).onChange(text));
  return { result, type, unmount };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(updateUserInfo).mockResolvedValue(null);
  jest.mocked(getUserInfoById).mockRejectedValue(new Error('No network'));
  store.dispatch(caseReducer.updateState({ userInfo: user }));
});

test('what was typed last arrives last, and a record that is read meanwhile takes nothing away', async () => {
  const { result, type } = open();
  let answer: (value: null) => void = () => {};
  jest.mocked(updateUserInfo).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  type('username', 'olga');
  await pass(2000);
  type('username', 'olivia');
  act(
    () => void store.dispatch(caseReducer.updateState({ userInfo: { ...user, username: 'other', lastName: 'Oak' } })),
  );
  expect([result.current.input('username').value, result.current.input('lastName').value]).toEqual(['olivia', 'Oak']);
  await pass(2000);
  expect(sent()).toEqual([{ id: 7, username: 'olga' }]);
  answer(null);
  await pass(0);
  expect(sent()[1]).toEqual({ id: 7, username: 'olivia' });
});

test.each([
  ['a value that is wrong', 'username', '', []],
  ['a name that may be empty', 'lastName', '', [{ id: 7, lastName: '' }]],
  ['a name as it was', 'lastName', 'Owner', []],
] as const)('%s', async (_, name, text, expected) => {
  const { type } = open();
  type(name, 'x');
  type(name, text);
  await pass(2000);
  expect(sent()).toEqual(expected);
});

test('a name whose save got no answer can be set back', async () => {
  const { type } = open();
  jest.mocked(updateUserInfo).mockRejectedValueOnce(new CloudError('no answer'));
  type('lastName', 'Oak');
  await pass(2000);
  type('lastName', 'Owner');
  await pass(2000);
  expect(sent()).toEqual([
    { id: 7, lastName: 'Oak' },
    { id: 7, lastName: 'Owner' },
  ]);
});

test('nothing is written to whoever has logged in since', async () => {
  const { type, unmount } = open();
  type('lastName', 'Oak');
  act(() => void store.dispatch(caseReducer.updateState({ userInfo: { id: 8 } })));
  unmount();
  await pass(0);
  expect(sent()).toEqual([]);
});
