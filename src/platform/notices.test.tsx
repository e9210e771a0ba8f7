import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { showAlert } from './alert';
import { hideNotices, NoticeProvider, showNotice } from './notices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => hideNotices());
  jest.useRealTimers();
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a notice shown before the provider exists waits for it, then stays its full time', () => {
  showNotice('Early');
  jest.advanceTimersByTime(5000);
  render(<NoticeProvider />);

  expect(screen.getByText('Early')).toBeOnTheScreen();
  wait(1900);
  expect(screen.getByText('Early')).toBeOnTheScreen();
  wait(100);
  expect(screen.queryByText('Early')).toBeNull();
});

test('notices keep their own times, and a repeated text stands there once, for its full time', () => {
  render(<NoticeProvider />);
  act(() => {
    showNotice('Short');
    showNotice('Long', { placement: 'top', duration: 5000 });
  });
  wait(1500);
  act(() => showNotice('Short'));
  wait(1500);
  expect(screen.getAllByText('Short')).toHaveLength(1);
  wait(500);
  expect(screen.queryByText('Short')).toBeNull();
  expect(screen.getByText('Long')).toBeOnTheScreen();

  act(() => hideNotices());
  expect(screen.queryByText('Long')).toBeNull();
});

test('the provider of an open modal shows notices and alerts in place of the root’s', async () => {
  const page = (isOpen: boolean) => (
    <NoticeProvider>
      <View testID="modal">{isOpen && <NoticeProvider />}</View>
    </NoticeProvider>
  );
  render(page(false));
  screen.rerender(page(true));

  const onAnswer = jest.fn();
  act(() => {
    showNotice('Saved');
    void showAlert({ text: 'Sure?', buttons: [{ text: 'Yes', answer: true }] }).then(onAnswer);
  });
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  expect(within(screen.getByTestId('modal')).getByText('Saved')).toBeOnTheScreen();

  screen.rerender(page(false));
  expect(within(screen.getByTestId('modal')).queryByText('Saved')).toBeNull();
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('Yes')));
  expect(onAnswer).toHaveBeenCalledWith(true);
});
