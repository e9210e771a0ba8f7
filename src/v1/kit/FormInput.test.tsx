import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormInput } from './FormInput';

test('a field is emptied while it is being typed in, and never a locked one', () => {
  const change = jest.fn();
  const field = (isLocked: boolean) => (
    <FormInput labelText="Name" clearable value="Roof" disabled={isLocked} onChange={change} />
  );
  render(field(false));
  expect(screen.queryByLabelText('Clear')).toBeNull();
  fireEvent(screen.getByLabelText('Name'), 'focus');
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(change).toHaveBeenCalledWith('');
  screen.rerender(field(true));
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('a field that is chosen tells its value and opens its choice, unless it is locked', () => {
  const open = jest.fn();
  const field = (isLocked: boolean) => (
    <FormInput labelText="Currency" value="EUR" disabled={isLocked} onPress={open} />
  );
  render(field(true));
  fireEvent.press(screen.getByRole('button', { name: 'Currency, EUR' }));
  expect(open).not.toHaveBeenCalled();
  screen.rerender(field(false));
  fireEvent.press(screen.getByRole('button', { name: 'Currency, EUR' }));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a password is hidden until it is asked for', () => {
  render(<FormInput labelText="Password" type="password" value="Sunny-day1" />);
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
});
