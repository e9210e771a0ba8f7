import { render, screen } from '@testing-library/react-native';
import { RecordCard } from './RecordCard';

test.each([
  [0, '0 kW'],
  ['1.5', '1.5 kW'],
  ['', '--'],
  [null, '--'],
  [undefined, '--'],
])('a value of %p reads %s', (value, text) => {
  render(<RecordCard rows={[{ label: 'Power', value, unit: 'kW' }]} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
