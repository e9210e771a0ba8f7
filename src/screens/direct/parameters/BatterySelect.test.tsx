import { render, screen } from '@testing-library/react-native';
import { BatteryChoice } from './BatterySelect';

test.each([
  [196608, /no battery/i],
  [65538, /QBS-5150/],
  [655360, /KordLi_HV/],
  [0x01030000, /no battery/i],
])('the register value %p marks %p', (held, name) => {
  render(<BatteryChoice value={[held]} onChange={() => {}} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(name);
});
