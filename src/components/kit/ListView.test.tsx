import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { ListView } from './ListView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const rows = (count: number) => Array.from({ length: count }, (_, i) => `row ${i}`);
const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

const list = () => screen.UNSAFE_getByType(FlatList);
const reportEnd = () => act(() => list().props.onEndReached({ distanceFromEnd: 0 }));
const drag = (contentHeight: number) =>
  fireEvent(list(), 'scrollBeginDrag', {
    nativeEvent: {
      contentOffset: { y: 0 },
      contentSize: { height: contentHeight },
      layoutMeasurement: { height: 600 },
    },
  });

test('once the list was dragged, each end that comes into view asks for the next page, once', () => {
  const onEndReached = jest.fn();
  const page = (count: number) => (
    <ListView data={rows(count)} renderItem={renderItem} onEndReached={onEndReached} isLastPage={false} />
  );
  render(page(30));
  reportEnd();
  expect(onEndReached).not.toHaveBeenCalled();

  drag(1800);
  expect(onEndReached).not.toHaveBeenCalled();
  reportEnd();
  reportEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  screen.rerender(page(40));
  reportEnd();
  reportEnd();
  expect(onEndReached).toHaveBeenCalledTimes(2);
  // Nothing came.
  drag(1800);
  reportEnd();
  expect(onEndReached).toHaveBeenCalledTimes(3);
});

test('a first page that fits on the screen gets its next page when it is dragged', () => {
  const onEndReached = jest.fn();
  render(<ListView data={rows(5)} renderItem={renderItem} onEndReached={onEndReached} isLastPage={false} />);
  reportEnd();
  drag(300);
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

test('scrolls once to the default row when that lies beyond the first screen', () => {
  const page = (count: number, defaultIndex: number) => (
    <ListView data={rows(count)} renderItem={renderItem} itemHeight={60} defaultIndex={defaultIndex} />
  );
  render(page(30, 3));
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});
  const wait = () => act(() => jest.advanceTimersByTime(500));
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 600 } } });
  wait();
  expect(scrollToOffset).not.toHaveBeenCalled();

  screen.rerender(page(30, 15));
  wait();
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 900, animated: true });
  screen.rerender(page(40, 20));
  wait();
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
});

test('the foot tells whether more rows follow; an empty list has none, but keeps its header', () => {
  const page = (data: string[], isLastPage?: boolean) => (
    <ListView data={data} renderItem={renderItem} isLastPage={isLastPage} ListEmptyComponent={<Text>nothing</Text>}>
      <Text>header</Text>
    </ListView>
  );
  render(page(rows(2), false));
  expect(screen.getByText('Loading…')).toBeOnTheScreen();
  screen.rerender(page(rows(2)));
  expect(screen.queryByText('Loading…')).toBeNull();
  expect(screen.getByText('End of the list')).toBeOnTheScreen();
  screen.rerender(page([]));
  expect(screen.queryByText('End of the list')).toBeNull();
  expect(screen.getByText('nothing')).toBeOnTheScreen();
  expect(screen.getByText('header')).toBeOnTheScreen();
});
