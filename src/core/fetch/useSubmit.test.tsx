import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { serverChanges } from './useFetched';
import { useSubmit } from './useSubmit';

let isFocused = true;
const page = { isFocused: () => isFocused } as never;
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={page}>{children}</NavigationContext>
);

/** Begins to send; the test says how it ends. */
async function begin() {
  const { result, unmount } = renderHook(useSubmit, { wrapper });
  const sent: { signal: AbortSignal; resolve: () => void; reject: (failure?: object) => void }[] = [];
  const run = () =>
    result.current[1]((signal) => new Promise<void>((resolve, reject) => sent.push({ signal, resolve, reject })));
  let outcome: Promise<boolean>;
  await act(async () => {
    outcome = run();
  });
  return { ...sent[0], sent, run, unmount, isBusy: () => result.current[0], outcome: () => act(() => outcome) };
}

beforeEach(() => {
  isFocused = true;
});

test('one thing is sent at a time', async () => {
  const { sent, run, isBusy, resolve, outcome } = await begin();
  expect([await run(), sent.length, isBusy()]).toEqual([false, 1, true]);
  resolve();
  expect([await outcome(), isBusy()]).toEqual([true, false]);
});

test('what follows a success does not follow a failure, nor act on another page', async () => {
  const refused = await begin();
  refused.reject();
  expect([await refused.outcome(), refused.isBusy()]).toEqual([false, false]);

  const covered = await begin();
  isFocused = false;
  covered.resolve();
  expect([await covered.outcome(), covered.signal.aborted]).toEqual([false, false]);

  isFocused = true;
  const closed = await begin();
  closed.unmount();
  expect(closed.signal.aborted).toBe(true);
  closed.resolve();
  expect(await closed.outcome()).toBe(false);
});

test('the page in front is read anew when the cloud may hold something else than it shows', async () => {
  const told = jest.fn();
  const stop = serverChanges.subscribe(told);
  const { sent, run, resolve, outcome } = await begin();
  resolve();
  await outcome();
  const failWith = async (failure: object) => {
    let end: Promise<boolean>;
    await act(async () => {
      end = run();
      sent.at(-1)!.reject(failure);
    });
    await act(() => end);
    return told.mock.calls.length;
  };
  expect(await failWith({ mayHaveArrived: false })).toBe(0);
  expect(await failWith({ mayHaveArrived: true })).toBe(1);
  // Such as "not found", after a deletion that had arrived.
  expect(await failWith({ mayHaveArrived: false })).toBe(2);

  const covered = await begin();
  isFocused = false;
  covered.resolve();
  await covered.outcome();
  expect(told).toHaveBeenCalledTimes(3);
  stop();
});
