/*
 * Checks, against a faked navigation state, that the page stack is closed only when the station
 * isn't open yet.
 */
import { navigationRef } from '@/core/navigation/rootNavigation';
import { showDevices } from './showDevices';

jest.mock('@/core/navigation/rootNavigation', () => {
  // The first route has no params, so the name must be compared before the id is read.
  const routes = [{ name: 'distributor' }, { name: '/distributor/station-Gl', params: { id: 'lane' } }];
  return { navigate: jest.fn(), navigationRef: { dispatch: jest.fn(), getRootState: () => ({ routes }) } };
});

test.each([
  ['the station in view stays open', 'lane', 0],
  ['one that was just made takes the place of another station', 'plot', 1],
])('%s', (_, stationId, closings) => {
  showDevices({ from: '/distributor/station/devices', stationId });
  expect(navigationRef.dispatch).toHaveBeenCalledTimes(closings);
});
