import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { ColumnPicker } from './ColumnPicker';
import { DateTimePicker, MultiPicker, Picker, ScrollPicker } from './pickerKit';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 31, 14, 5) }));
afterEach(() => jest.useRealTimers());

const wheels = () => screen.getAllByRole('slider');
const shown = () => wheels().map((wheel) => wheel.props['aria-valuetext']);

/** Lets a finger turn a wheel and leave it at an offset, on a row or between two. */
function turnTo(wheel: number, y: number): void {
  const view = screen.UNSAFE_getAllByType(ScrollView)[wheel];
  const event = { nativeEvent: { contentOffset: { y } } };
  fireEvent(view, 'scrollBeginDrag', event);
  fireEvent(view, 'momentumScrollEnd', event);
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('a wheel rests on the nearest row, halfway on the upper one, and steps for screen readers', () => {
  const onChange = jest.fn();
  render(
    <ColumnPicker defaultColumn={['a', 'b', 'c', 'd', 'e']} columnIndex={1} defaultIndex={1} onChange={onChange} />,
  );

  turnTo(0, 2.6 * 52);
  expect(onChange).toHaveBeenLastCalledWith({ index: 1, value: { index: 3, val: 'd' } });
  turnTo(0, 2.5 * 52);
  expect(onChange).toHaveBeenLastCalledWith({ index: 1, value: { index: 2, val: 'c' } });
  fireEvent(wheels()[0], 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(shown()).toEqual(['d']);
});

test('the date picker returns what its wheels show, also one that is still turning', () => {
  const confirm = jest.fn();
  const close = jest.fn();
  render(<DateTimePicker visible format="YYYY-MM-DD" confirm={confirm} onBackdropPress={close} />);
  expect(shown()).toEqual(['2024', '03', '31']);

  turnTo(1, 52);
  expect(shown()).toEqual(['2024', '02', '29']);
  fireEvent(screen.UNSAFE_getAllByType(ScrollView)[2], 'scrollBeginDrag');
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView)[2], { nativeEvent: { contentOffset: { y: 9 * 52 } } });
  press('OK');
  expect(confirm).toHaveBeenCalledWith({ value: ['2024', '02', '10'] });
  expect(close).toHaveBeenCalledTimes(1);
  expect(confirm.mock.invocationCallOrder[0]).toBeLessThan(close.mock.invocationCallOrder[0]);

  turnTo(0, 0);
  press('Cancel');
  expect(shown()).toEqual(['2024', '03', '31']);
  act(() => {
    turnTo(0, 29 * 52);
    turnTo(1, 52);
  });
  expect(shown()).toEqual(['2023', '02', '28']);
});

test('a picker for the time of day opens at the present time', () => {
  render(<DateTimePicker visible format="HH:mm" />);
  expect(shown()).toEqual(['14', '05']);
});

test('the multi-column picker starts every opening at the default rows and returns value, label and row', () => {
  const confirm = jest.fn();
  const close = jest.fn();
  const picker = (visible: boolean) => (
    <MultiPicker
      visible={visible}
      columns={[
        [
          { id: 7, name: 'seven' },
          { id: 8, name: 'eight' },
        ],
        ['a', '', 'b'],
      ]}
      format={(item: unknown) => item as string}
      defaultIndex={[1]}
      confirm={confirm}
      onBackdropPress={close}
    />
  );
  render(picker(true));
  turnTo(1, 48);
  expect(shown()).toEqual(['eight', 'b']);
  // Pages write the columns anew at every drawing.
  screen.rerender(picker(true));
  press('OK');
  expect(confirm).toHaveBeenCalledWith({ value: [8, 'b'], label: ['eight', 'b'], index: [1, 1] });
  expect(close).toHaveBeenCalledTimes(1);

  screen.rerender(picker(false));
  screen.rerender(picker(true));
  expect(shown()).toEqual(['eight', 'a']);
});

test('the single wheel keeps the row it was turned to until another index comes', () => {
  const onChange = jest.fn();
  const picker = (visible: boolean, index: number) => (
    <ScrollPicker visible={visible} options={['a', 'b', 'c', 'd']} index={index} type="low" onChange={onChange} />
  );
  render(picker(true, 0));
  turnTo(0, 2 * 52);
  press('Cancel');
  screen.rerender(picker(false, 0));
  screen.rerender(picker(true, 0));
  expect(shown()).toEqual(['c']);
  screen.rerender(picker(true, 3));
  screen.rerender(picker(true, -1));
  press('Confirm');
  expect(onChange).toHaveBeenCalledWith(3, 'low');
});

test('the list picker reports a choice first and asks to be closed 100 ms later', () => {
  const confirm = jest.fn();
  const close = jest.fn();
  render(
    <Picker
      visible
      columns={[
        { text: 'base.tip', value: 4 },
        { text: '9600', value: 5 },
      ]}
      keyName="text"
      valueName="value"
      defaultIndex={-1}
      confirm={confirm}
      onBackdropPress={close}
    />,
  );
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  press('Note');
  expect(confirm).toHaveBeenCalledWith({ value: [4], label: ['base.tip'], index: 0 });
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/^Note/);
  act(() => jest.advanceTimersByTime(99));
  expect(close).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(close).toHaveBeenCalledTimes(1);
});
