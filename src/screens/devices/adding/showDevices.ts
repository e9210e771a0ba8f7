import { StackActions } from '@react-navigation/native';
import { enterStation } from '@/components/devices/openDevice';
import type { AddDeviceParams } from '@/core/navigation/params/station';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { selectedStation } from '@/core/session/sessionGlobals';

/** Closes all pages over the list of the station's devices. Of a station that was just made, the list is opened. */
export function showDevices({ from, stationId }: Pick<AddDeviceParams, 'from' | 'stationId'>): void {
  if (from === 'owner/device' || selectedStation.id === stationId) {
    navigate(from);
    return;
  }
  enterStation(stationId);
  navigationRef.dispatch(StackActions.popToTop());
  // It has no data yet, whose zeros would read as figures.
  navigationRef.navigate('/distributor/station-Gl', {
    state: {
      index: 1,
      routes: [
        { name: '/distributor/station/overview', params: { id: stationId, lastModifiedTime: null } },
        { name: from },
      ],
    },
  });
}
