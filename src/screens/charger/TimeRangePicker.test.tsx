import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { type TimeRangeHandle, TimeRangePicker } from './TimeRangePicker';

const range = createRef<TimeRangeHandle>();

function Page() {
  const [value, setValue] = useState({ startTime: '08:00', endTime: '10:00' });
  return (
    <TimeRangePicker
      ref={range}
      value={value}
      onChange={(change) => setValue((before) => ({ ...before, ...change }))}
    />
  );
}

const shown = () => screen.getAllByRole('slider').map((wheel) => wheel.props['aria-valuetext']);
const turn = (wheel: number, row: number, event: string) => {
  const view = screen.UNSAFE_getAllByType(ScrollView)[wheel];
  fireEvent(view, 'scrollBeginDrag');
  fireEvent(view, event, { nativeEvent: { contentOffset: { y: row * 40 } } });
};

test('wheels that come to rest together all count, and so does one that is still turning', () => {
  render(<Page />);
  act(() => {
    turn(0, 9, 'momentumScrollEnd');
    turn(1, 30, 'momentumScrollEnd');
    turn(3, 15, 'momentumScrollEnd');
  });
  expect(shown()).toEqual(['09', '30', '10', '15']);

  turn(2, 12, 'scroll');
  expect(shown()).toEqual(['09', '30', '10', '15']);
  let stopped: unknown;
  act(() => {
    stopped = range.current?.stop();
  });
  expect(stopped).toEqual({ startTime: '09:30', endTime: '12:15' });
  expect(shown()).toEqual(['09', '30', '12', '15']);
});
