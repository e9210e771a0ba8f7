import type { AlarmRecord } from '@/api/alarmApi';
import { isDatalogger } from '@/components/devices/openDevice';
import { navigate, replacePage } from '@/core/navigation/rootNavigation';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { knowsStationDate, rememberStationZone } from '@/core/session/stationToday';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';

/** Shows the station that the alarm is from. Owners have it in their home, to which they go back. */
export function openStationOf({ stationId: id, stationName: name }: AlarmRecord): void {
  if (!id) return;
  if (store.getState().app.appUserInfo.userType === 'OWNER') {
    store.dispatch(updateOwnerSelectStation({ id, name }));
    navigate('owner', { screen: 'owner', params: { screen: 'owner/overview' } });
    return;
  }
  replacePage('/distributor/station-Gl', { id, name });
}

/** Shows the device that the alarm is from, in place of the alarm. */
export function openDeviceOf(alarm: AlarmRecord): void {
  const { stationId = '', stationUTC: zone, deviceSN: sn, deviceName: name = '', deviceType, meterType } = alarm;
  Object.assign(selectedDevice, { sn, name, stationId });
  // An old alarm may be from the other half of the year.
  if (zone && !knowsStationDate(stationId)) rememberStationZone(stationId, zone);
  if (deviceType === 'CHARGING_STATION') replacePage('charging', { screen: '/charging/home', params: { sn } });
  else if (isDatalogger(alarm)) replacePage('/station/device/captureRodsBase', { sn, deviceName: name });
  else {
    const params = { sn, name, deviceType, meterType, stationId };
    replacePage('device', { screen: '/device/real-time', params });
  }
}
