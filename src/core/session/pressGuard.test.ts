import { mayPress } from './pressGuard';

test('a press holds back the next one for its window, and a clock set back holds back none', () => {
  jest.useFakeTimers({ now: 10_000 });
  const pressAt = (time: number, window?: 500) => {
    jest.setSystemTime(time);
    return mayPress(window);
  };
  expect([pressAt(10_000), pressAt(10_400), pressAt(10_600, 500), pressAt(11_500), pressAt(11_700)]).toEqual([
    true,
    false,
    true,
    false,
    true,
  ]);
  expect(pressAt(5_000)).toBe(true);
});
