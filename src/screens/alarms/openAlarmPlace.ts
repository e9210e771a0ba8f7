import type { AlarmRecord } from '@/api/alarmApi';
import { enterStation, isDatalogger } from '@/components/devices/openDevice';
import { navigate, replacePage } from '@/core/navigation/rootNavigation';
import { selectedDevice, selectedStation } from '@/core/session/sessionGlobals';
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
  const { stationId = '', stationUTC: zone = '', deviceSN: sn, deviceName: name = '', deviceType, meterType } = alarm;
  Object.assign(selectedDevice, { sn, name, stationId });
  // The date in view is that of the station before. Owners' homes don't tell which one that is.
  const isOwner = store.getState().app.appUserInfo.userType === 'OWNER';
  if (isOwner || selectedStation.id !== stationId) enterStation(stationId, zone);
  if (deviceType === 'CHARGING_STATION') replacePage('charging', { screen: '/charging/home', params: { sn } });
  else if (isDatalogger(alarm)) replacePage('/station/device/captureRodsBase', { sn, deviceName: name });
  else {
    const params = { sn, name, deviceType, meterType, stationId };
    replacePage('device', { screen: '/device/real-time', params });
  }
}
