import { placeButton } from './placeButton';

test.each([
  ['stays where it was', 240, 0, 240],
  ['is brought up from below the lowest place', 40, 0, 100],
  ['goes up with the finger', 100, -300, 400],
  ['ends below the top', 100, -900, 550],
  ['ends above the bottom', 400, 350, 100],
])('the button %s', (_, distance, dy, expected) => {
  expect(placeButton(distance, dy, 700)).toBe(expected);
});
