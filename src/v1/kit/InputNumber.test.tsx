import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputNumber } from './InputNumber';

test.each([
  ['', 1, '1', '-1'],
  ['0.1', 0.2, '0.3', '-0.1'],
  ['1,5', 1, '2.5', '0.5'],
  ['1,000', 1, undefined, undefined],
  ['abc', 1, undefined, undefined],
])('%j by steps of %s: %s, %s', (value, step, up, down) => {
  const onChange = jest.fn();
  render(<InputNumber value={value} step={step} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText(`+${step}`));
  fireEvent.press(screen.getByLabelText(`−${step}`));
  expect(onChange.mock.calls.flat()).toEqual([up, down].filter((text) => text !== undefined));
});

test('a page can count by itself', () => {
  const [add, minus, onChange] = [jest.fn(), jest.fn(), jest.fn()];
  render(<InputNumber value="no number" add={add} minus={minus} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('+1'));
  fireEvent.press(screen.getByLabelText('−1'));
  expect([add, minus, onChange].map((call) => call.mock.calls.length)).toEqual([1, 1, 0]);
});
