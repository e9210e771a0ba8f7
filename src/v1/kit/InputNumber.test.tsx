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
