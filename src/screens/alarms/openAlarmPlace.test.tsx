import type { AlarmRecord } from '@/api/alarmApi';
import { replacePage } from '@/core/navigation/rootNavigation';
import { rememberStationDate, rememberStationZone, stationToday } from '@/core/session/stationToday';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { openDeviceOf, openStationOf } from './openAlarmPlace';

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

test('the home of an owner shows the station of the alarm, not the one viewed before', () => {
  store.dispatch(simpleActions.setAppUserInfo({ userType: 'OWNER' }));
  openStationOf({ ...alarm, stationName: 'Lane' });
  expect(store.getState().user.ownerSelectStation).toEqual({ id: 'lane', name: 'Lane' });
});

test('an alarm of the winter does not set back the clock of a station that is known', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-06-10T20:00Z'));
  rememberStationDate('lane', '2026-06-10');
  rememberStationZone('lane', 'UTC+02:00');
  openDeviceOf({ ...alarm, stationUTC: 'UTC+01:00' });
  clock.mockReturnValue(Date.parse('2026-06-10T22:30Z'));
  expect(stationToday('lane')).toBe('2026-06-11');
});
