import { startTimer } from './backgroundTimer';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

/** The system holds the program's timers while time goes on. */
const sleep = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

test('makes up for the calls that were missed while the program slept, and keeps the beat', () => {
  let calls = 0;
  const stop = startTimer(() => calls++, 1000);
  jest.advanceTimersByTime(3000);
  expect(calls).toBe(3);
  sleep(20_000);
  jest.advanceTimersByTime(1000);
  expect(calls).toBe(24);
  sleep(-3_600_000); // the clock is set back
  jest.advanceTimersByTime(2000);
  expect(calls).toBe(26);
  stop();
  jest.advanceTimersByTime(5000);
  expect(calls).toBe(26);
});

test('ends at once when a call stops it in the middle of catching up', () => {
  let left = 5;
  const stop = startTimer(() => {
    left -= 1;
    if (left === 0) stop();
  }, 1000);
  sleep(60_000);
  jest.advanceTimersByTime(2000);
  expect(left).toBe(0);
});
