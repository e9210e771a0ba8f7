import { fireEvent, render, screen } from '@testing-library/react-native';
import { TouchInput } from './TouchInput';

it('tells every text with its verdict and shows an error as long as there is one', () => {
  const onTextChange = jest.fn();
  const verify = (text: string) => (text.length < 3 ? 'Too short' : '');
  render(<TouchInput title="Name" value="a" verify={verify} onTextChange={onTextChange} />);
  const shownError = () => screen.queryByText('Too short') !== null;

  expect(shownError()).toBe(false);
  fireEvent.changeText(screen.getByLabelText('Name'), 'ab');
  expect(shownError()).toBe(true);
  fireEvent.changeText(screen.getByLabelText('Name'), 'abc');
  expect(shownError()).toBe(false);
  expect(onTextChange.mock.calls).toEqual([
    ['ab', 'Too short'],
    ['abc', ''],
  ]);
});
