import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useRegularRefresh } from './useRegularRefresh';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('nothing is asked for while nobody can see the page', () => {
  const refresh = jest.fn();
  renderHook(() => useRegularRefresh(refresh));
  const after = (state: typeof AppState.currentState) => {
    AppState.currentState = state;
    act(() => jest.advanceTimersByTime(60_000));
    return refresh.mock.calls.length;
  };
  expect([after('active'), after('background'), after('active')]).toEqual([2, 2, 4]);
});

test('a page asks when the user comes back to the app, until it is left', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const comeBack = () => act(() => listeners.forEach((listener) => void listener('active')));
  const refresh = jest.fn();
  const { unmount } = renderHook(() => useRegularRefresh(refresh));
  comeBack();
  expect(refresh).toHaveBeenCalledTimes(1);
  unmount();
  comeBack();
  expect(refresh).toHaveBeenCalledTimes(1);
});
