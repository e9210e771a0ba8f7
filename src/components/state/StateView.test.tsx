import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PagedView } from './PagedView';
import { StateView } from './StateView';

const waits = { state: 'loading', value: undefined, hasFailed: false } as const;
const failed = { state: 'problem', value: undefined, hasFailed: true } as const;
const known = { state: 'value', value: 'figures', hasFailed: false } as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the waiting sign comes only when it takes long, the value at once', () => {
  const page = (of: typeof waits | typeof known) => (
    <StateView<string> of={{ ...of, reload: jest.fn() }}>{(value) => <Text>{value}</Text>}</StateView>
  );
  render(page(waits));
  expect(screen.queryByLabelText('Loading…')).toBeNull();
  act(() => jest.advanceTimersByTime(300));
  expect(screen.getByLabelText('Loading…')).toBeOnTheScreen();
  screen.rerender(page(known));
  expect(screen.getByText('figures')).toBeOnTheScreen();
});

test.each([false, true])('a problem can be tried again, which shows (card: %s)', async (isCard) => {
  let end = () => {};
  const reload = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(
    <StateView of={{ ...failed, reload }} isCard={isCard}>
      {() => null}
    </StateView>,
  );
  fireEvent.press(screen.getByText('Try again'));
  expect(reload).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => end());
  expect(screen.getByText('Try again')).toBeOnTheScreen();
});

test('a value that could not be renewed is shown as such', () => {
  render(
    <StateView of={{ ...known, hasFailed: true, reload: jest.fn() }}>{(value) => <Text>{value}</Text>}</StateView>,
  );
  expect(screen.getByText('figures')).toBeOnTheScreen();
  expect(screen.getByText('This could not be loaded.')).toBeOnTheScreen();
});

test('a list whose next page failed asks for that page again', () => {
  const list = {
    state: 'value' as const,
    value: ['a'],
    more: undefined,
    idOf: String,
    hasFailed: true,
    isAsking: false,
    isLastPage: false,
    reload: jest.fn(),
    renew: jest.fn(),
    loadMore: jest.fn(),
    change: jest.fn(),
  };
  render(<PagedView of={list} renderItem={({ item }) => <Text>{item}</Text>} />);
  fireEvent.press(screen.getByText('Try again'));
  expect([list.loadMore.mock.calls.length, list.reload.mock.calls.length]).toEqual([1, 0]);
});
