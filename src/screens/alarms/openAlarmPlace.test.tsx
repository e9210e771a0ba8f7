import type { AlarmRecord } from '@/api/alarmApi';
import { replacePage } from '@/core/navigation/rootNavigation';
import { selectedStation } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { openDeviceOf } from './openAlarmPlace';

jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn(), replacePage: jest.fn() }));

const alarm = { deviceSN: 'A1', deviceName: 'Cellar', stationId: 'lane', stationUTC: 'UTC+02:00' } as AlarmRecord;

test.each([
  [{ deviceType: 'STORAGE_INVERTER' }, 'device'],
  [{ deviceType: 'CHARGING_STATION' }, 'charging'],
  [{ deviceType: 'CAPTURE_RODS', machineType: 'T9KF' }, '/station/device/captureRodsBase'],
])('the alarm of %j leads to %s', (kind, route) => {
  openDeviceOf({ ...alarm, ...kind });
  expect(replacePage).toHaveBeenLastCalledWith(route, expect.anything());
});

test.each([
  ['OWNER', null],
  ['DISTRIBUTOR', '2025-06-10'],
])('%s: the date in view is kept only where it is surely that of the station', (userType, stationDate) => {
  store.dispatch(simpleActions.setAppUserInfo({ userType }));
  Object.assign(selectedStation, { id: 'lane', stationDate: '2025-06-10' });
  openDeviceOf(alarm);
  expect(selectedStation.stationDate).toBe(stationDate);
});
