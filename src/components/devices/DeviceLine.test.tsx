import { render, screen } from '@testing-library/react-native';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { DeviceLine } from './DeviceLine';
import { deviceLabel } from './deviceLabel';

const sn = 'A110240000130045';

test('an inverter keeps its name after a look at the generator that has its number', () => {
  Object.assign(selectedDevice, { sn, name: 'Diesel generator' });
  render(<DeviceLine sn={sn} name="Cellar" />);
  expect(screen.getByText(`Cellar · ${sn}`)).toBeTruthy();
});

test.each([
  [{ sn, name: '' }, sn],
  [{ sn, name: sn }, sn],
  [{ sn, name: 'Backup', deviceType: 'DIESEL_GENERATOR' }, 'Backup'],
  [{ sn, name: '', deviceType: 'DIESEL_GENERATOR' }, `Diesel generator · ${sn}`],
])('%j is told as %s', (device, label) => {
  expect(deviceLabel(device)).toBe(label);
});
