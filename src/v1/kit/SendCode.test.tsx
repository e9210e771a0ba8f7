import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sendCode } from '../api/touristApiV1';
import { SendCode } from './SendCode';

jest.mock('../api/touristApiV1', () => ({ sendCode: jest.fn() }));
const request = jest.mocked(sendCode);
const press = () => act(async () => void fireEvent.press(screen.getByRole('button')));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a code is sent to a whole address only, again at once after a refusal, and after a pause when it was sent', async () => {
  request.mockRejectedValueOnce(new Error('unknown address')).mockResolvedValue(null);
  render(<SendCode email="owner@" emailType={4} />);
  await press();
  expect(request).not.toHaveBeenCalled();

  screen.rerender(<SendCode email="owner@example.com" emailType={4} />);
  await press();
  expect(screen.getByText('Send again')).toBeOnTheScreen();
  await press();
  expect(screen.getByText('60s')).toBeOnTheScreen();
  await press();
  expect(request).toHaveBeenCalledTimes(2);

  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('Send again')).toBeOnTheScreen();
  await press();
  expect(request).toHaveBeenCalledTimes(3);
});
