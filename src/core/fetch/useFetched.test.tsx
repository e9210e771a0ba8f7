import { act, renderHook } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { subscribe } from '@/platform/network';
import { isAskedQuietly, quietly } from './quietly';
import { tellServerChange, useFetched } from './useFetched';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/platform/network', () => ({ subscribe: jest.fn() }));

/** Requests that are answered by hand, in any order. */
function server() {
  const asked: { resolve: (value: unknown) => void; reject: () => void; signal: AbortSignal }[] = [];
  const request = (signal: AbortSignal) =>
    new Promise<unknown>((resolve, reject) => asked.push({ resolve, reject: () => reject(new Error()), signal }));
  return { asked, request };
}

beforeEach(() => {
  mockFocused = true;
});

test('a late answer to an earlier key is neither kept nor shown', async () => {
  const { asked, request } = server();
  const { result, rerender } = renderHook(({ key }: { key: string }) => useFetched(key, request), {
    initialProps: { key: 'station 1' },
  });
  rerender({ key: 'station 2' });
  await act(async () => asked[1].resolve('figures of 2'));
  await act(async () => asked[0].resolve('figures of 1'));
  expect(result.current).toMatchObject({ state: 'value', value: 'figures of 2' });

  rerender({ key: 'station 1' });
  expect(result.current).toMatchObject({ state: 'loading', value: undefined, isAsking: true });
  await act(async () => asked[2].reject());
  expect(result.current).toMatchObject({ state: 'problem', value: undefined });
});

test('a failure is a problem only where there is nothing to show', async () => {
  const { asked, request } = server();
  const { result } = renderHook(() => useFetched('key', request));
  await act(async () => asked[0].reject());
  expect(result.current).toMatchObject({ state: 'problem', isAsking: false });

  act(() => void result.current.reload());
  await act(async () => asked[1].resolve([1]));
  act(() => void result.current.reload());
  await act(async () => asked[2].reject());
  expect(result.current).toMatchObject({ state: 'value', value: [1], hasFailed: true });

  act(() => void result.current.reload());
  await act(async () => asked[3].resolve([]));
  expect(result.current).toMatchObject({ state: 'empty', hasFailed: false });

  act(() => void result.current.reload());
  await act(async () => asked[4].resolve(undefined));
  expect(result.current).toMatchObject({ state: 'empty', hasFailed: false });
});

test('a covered page drops what it had asked and asks again when it is back', async () => {
  const { asked, request } = server();
  const { rerender, result } = renderHook((_: object) => useFetched('key', request), { initialProps: {} });
  const show = (isFocused: boolean) => {
    mockFocused = isFocused;
    rerender({});
  };
  await act(async () => asked[0].resolve(1));
  act(() => void result.current.reload());
  show(false);
  expect(asked[1].signal.aborted).toBe(true);
  expect(result.current).toMatchObject({ state: 'value', value: 1, isAsking: false });
  show(true);
  expect(asked).toHaveLength(3);
});

test('a page that asks once asks again only for what it has not got', async () => {
  const { asked, request } = server();
  const { rerender, result } = renderHook(({ key }: { key: string }) => useFetched(key, request, { asksOnce: true }), {
    initialProps: { key: 'one' },
  });
  const show = (isFocused: boolean, key = 'one') => {
    mockFocused = isFocused;
    rerender({ key });
  };
  show(false);
  show(true);
  expect([asked.length, asked[0].signal.aborted]).toEqual([2, true]);
  await act(async () => asked[1].resolve(1));
  show(false);
  show(true);
  expect([asked.length, result.current.value]).toEqual([2, 1]);

  show(false, 'two');
  expect(asked).toHaveLength(2);
  show(true, 'two');
  expect(asked).toHaveLength(3);
});

test('what may have changed is asked for again once its page is in front, but not a form that is being filled in', async () => {
  const pages = [false, true].map((asksOnce) => {
    const { asked, request } = server();
    const { rerender } = renderHook((_: object) => useFetched('key', request, { asksOnce }), { initialProps: {} });
    return { asked, rerender };
  });
  const show = (isFocused: boolean) => {
    mockFocused = isFocused;
    for (const { rerender } of pages) rerender({});
  };
  const counts = () => pages.map(({ asked }) => asked.length);
  await act(async () => pages.forEach(({ asked }) => void asked[0].resolve(1)));
  act(tellServerChange);
  expect(counts()).toEqual([2, 1]);
  show(false);
  act(tellServerChange);
  expect(counts()).toEqual([2, 1]);
  show(true);
  expect(counts()).toEqual([3, 1]);
});

test('a form that was left while it was read anew is read to the end on the way back', async () => {
  const { asked, request } = server();
  const { rerender, result } = renderHook((_: object) => useFetched('key', request, { asksOnce: true }), {
    initialProps: {},
  });
  const show = (isFocused: boolean) => {
    mockFocused = isFocused;
    rerender({});
  };
  await act(async () => asked[0].resolve('before'));
  act(() => void result.current.reload());
  show(false);
  show(true);
  await act(async () => asked[2].resolve('after'));
  show(false);
  // The page above has changed it.
  act(() => void result.current.reload());
  show(true);
  expect([asked.length, result.current.value]).toEqual([4, 'after']);
});

test('what has failed is tried again after a while, in peace and without a notice', async () => {
  jest.useFakeTimers();
  const { asked, request } = server();
  const isQuiet: boolean[] = [];
  renderHook(() =>
    useFetched('key', async (signal) => {
      // Some ask only when something else is done.
      await Promise.resolve();
      isQuiet.push(isAskedQuietly(signal));
      return request(signal);
    }),
  );
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  await wait(0);
  await act(async () => asked[0].reject());
  await wait(30_000);
  // On a bad line the answer takes longer than that.
  await wait(60_000);
  expect(isQuiet).toEqual([false, true]);
  await act(async () => asked[1].resolve(1));
  await wait(60_000);
  expect(asked).toHaveLength(2);
  jest.useRealTimers();
});

test('what is in view is asked for again when the network is back', () => {
  const { asked, request } = server();
  renderHook(() => useFetched('key', request));
  const [tellNetwork] = jest.mocked(subscribe).mock.calls[0];
  for (const isConnected of [true, false, true]) act(() => tellNetwork({ isConnected, isWifi: false, type: '' }));
  expect(asked).toHaveLength(2);
});

test('on a slow line a regular question waits for the answer to the one before, a press does not', () => {
  const { asked, request } = server();
  const { result } = renderHook(() => useFetched('key', request));
  act(() => quietly(() => void result.current.reload()));
  expect([asked.length, asked[0].signal.aborted]).toEqual([1, false]);
  act(() => void result.current.reload());
  expect([asked.length, asked[0].signal.aborted]).toEqual([2, true]);
});

test('what ends after its page was closed asks for nothing in the name of whoever is logged in by then', () => {
  const { asked, request } = server();
  const { result, unmount } = renderHook(() => useFetched('key', request));
  unmount();
  void result.current.reload();
  expect(asked).toHaveLength(1);
});

test('a page has what it asked for also when React starts its effects twice', async () => {
  const { result } = renderHook(() => useFetched('key', async () => 1), { wrapper: StrictMode });
  await act(async () => {});
  expect(result.current.value).toBe(1);
});
