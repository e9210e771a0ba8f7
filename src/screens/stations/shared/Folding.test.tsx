import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Folding } from './Folding';

jest.mock('@/platform/reducedMotion', () => ({ useReducedMotion: () => false }));

beforeEach(() => jest.useFakeTimers());

const room = (isShown: boolean) => (
  <Folding isShown={isShown}>
    <Text>Revenue</Text>
  </Folding>
);
const isThere = () => screen.queryByText('Revenue', { includeHiddenElements: true }) !== null;

test('takes its content away little by little, unless it comes back meanwhile', () => {
  render(room(false));
  expect(isThere()).toBe(false);

  screen.rerender(room(true));
  screen.rerender(room(false));
  act(() => jest.advanceTimersByTime(50));
  expect(isThere()).toBe(true);
  screen.rerender(room(true));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Revenue')).toBeOnTheScreen();

  screen.rerender(room(false));
  act(() => jest.advanceTimersByTime(1000));
  expect(isThere()).toBe(false);
});
