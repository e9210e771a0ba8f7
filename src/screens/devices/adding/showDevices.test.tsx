import { selectedStation } from '@/core/session/sessionGlobals';
import { showDevices } from './showDevices';

jest.mock('@/core/navigation/rootNavigation', () => ({
  navigate: jest.fn(),
  navigationRef: { dispatch: jest.fn(), navigate: jest.fn() },
}));

test.each([
  ['the station in view', 'lane', '2025.06.10'],
  ['one that was just made', 'plot', null],
])('the date of %s is its own', (_, stationId, stationDate) => {
  Object.assign(selectedStation, { id: 'lane', name: 'Sunny Lane', stationDate: '2025.06.10' });
  showDevices({ from: '/distributor/station/devices', stationId });
  expect(selectedStation).toMatchObject({ id: stationId, stationDate });
});
