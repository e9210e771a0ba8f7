import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CountdownButton } from './CountdownButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const button = () => screen.getByRole('button');

test('sends once for a double tap and waits for the countdown that the owner starts', () => {
  const onPress = jest.fn();
  const onEnd = jest.fn();
  const props = { account: 'a@example.com', onPress, onEnd };
  const { rerender } = render(<CountdownButton {...props} />);
  fireEvent.press(button());
  fireEvent.press(button());
  expect(onPress.mock.calls).toEqual([['a@example.com']]);
  expect(button()).toHaveTextContent('Send code');

  rerender(<CountdownButton {...props} reset />);
  expect(button()).toHaveTextContent('Send again 60S');
  // The phone slept for 20 s: no timer ran.
  act(() => {
    jest.setSystemTime(Date.now() + 20_000);
    jest.advanceTimersByTime(1000);
  });
  expect(button()).toHaveTextContent('Send again 39S');
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(39_000));
  expect(onEnd).toHaveBeenCalledTimes(1);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(2);
});
