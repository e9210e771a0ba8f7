import { readFields } from './fields';
import { readJoining } from './readJoining';

jest.mock('./fields', () => ({ readFields: jest.fn() }));

const states =
  (...list: number[]) =>
  async () => ({ NetWorkState: list.shift() ?? 1 });

test.each([
  ['it joins', states(1, 2), true, 3000],
  ['it is refused', states(0, 3, 2), false, 3000],
  ['it never gets there', states(), false, 30_000],
])('%s', async (_, answer, hasJoined, time) => {
  jest.useFakeTimers();
  jest.mocked(readFields).mockImplementation(answer);
  let outcome: boolean | undefined;
  void readJoining('NetWorkState', new AbortController().signal).then((result) => {
    outcome = result;
  });
  await jest.advanceTimersByTimeAsync(time - 1);
  expect(outcome).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  expect(outcome).toBe(hasJoined);
  jest.useRealTimers();
});

test('a datalogger that has joined while the app rested counts as joined', async () => {
  jest.useFakeTimers();
  const state = states(1, 2);
  jest.mocked(readFields).mockImplementation(async (_names, { signal } = {}) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    if (signal?.aborted) throw new Error();
    return state();
  });
  const outcome = readJoining('NetWorkState', new AbortController().signal);
  await jest.advanceTimersByTimeAsync(500);
  // Timers rest as well: what is due comes all at once.
  jest.advanceTimersByTime(300_000);
  await jest.advanceTimersByTimeAsync(100);
  expect(await outcome).toBe(true);
  jest.useRealTimers();
});
