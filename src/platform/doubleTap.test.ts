import { isSecondTap, noteArrival } from './doubleTap';

const tap = (timestamp: number, pageX = 100) => isSecondTap({ nativeEvent: { pageX, pageY: 50, timestamp } as never });

test.each([
  ['the second tap of a double tap', true, 170, 104, true],
  ['a second tap on what was there before', false, 170, 100, false],
  ['a quick tap elsewhere', true, 170, 160, false],
  ['a tap after the page could be seen', true, 400, 100, false],
])('%s', (_, isNew, after, x, isHeld) => {
  tap(10_000);
  if (isNew) noteArrival();
  expect(tap(10_000 + after, x)).toBe(isHeld);
  expect(tap(20_000)).toBe(false);
});
