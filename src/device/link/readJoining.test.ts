import { readFields } from './fields';
import { readJoining } from './readJoining';

jest.mock('./fields', () => ({ readFields: jest.fn() }));

const silence: typeof readFields = (_names, { signal } = {}) =>
  new Promise((_resolve, reject) => {
    signal?.addEventListener('abort', reject);
  });
const states =
  (...list: number[]) =>
  async () => ({ NetWorkState: list.shift() ?? 1 });

test.each([
  ['it joins', states(1, 2), true, 3000],
  ['it is refused', states(0, 3, 2), false, 3000],
  ['it never gets there', states(), false, 30_000],
  ['it falls silent', silence, false, 31_000],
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
