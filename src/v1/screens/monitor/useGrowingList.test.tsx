import { act, renderHook, waitFor } from '@testing-library/react-native';
import { tellServerChange } from '@/core/fetch/useFetched';
import { onReturn } from '@/platform/appState';
import { useGrowingList } from './useGrowingList';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/appState', () => ({ onReturn: jest.fn(() => () => undefined) }));

const all = Array.from({ length: 45 }, (_, index) => index);

test('a list grows by 20 at its end, also when that fails at first, and a new search begins anew', async () => {
  const ask = jest.fn(async (size: number) => ({
    content: all.slice(0, size),
    totalPageCount: Math.ceil(all.length / size),
  }));
  const { result, rerender } = renderHook(({ search }: { search: string }) => useGrowingList(search, ask), {
    initialProps: { search: '' },
  });
  const shows = (count: number) => waitFor(() => expect(result.current.value).toHaveLength(count));
  await shows(20);

  ask.mockRejectedValueOnce(new Error());
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(result.current.value).toHaveLength(20);
  // Also when it is not the user who tries again.
  await act(result.current.reload);
  await shows(40);
  act(() => result.current.loadMore());
  await shows(45);
  expect(result.current.isLastPage).toBe(true);
  await act(result.current.reload);
  await act(async () => tellServerChange());
  // In the morning the figures of yesterday would stand there.
  await act(async () => jest.mocked(onReturn).mock.lastCall?.[0]());
  expect(ask.mock.calls.flat()).toEqual([20, 40, 40, 60, 60, 60, 60]);

  rerender({ search: 'lane' });
  await shows(20);
});
