import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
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
