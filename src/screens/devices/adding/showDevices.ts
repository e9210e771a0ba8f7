import { StackActions } from '@react-navigation/native';
import type { AddDeviceParams } from '@/core/navigation/params/station';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';

const STATION = '/distributor/station-Gl';

const isOpen = (stationId: string) =>
  !!navigationRef
    .getRootState()
    ?.routes.some(({ name, params }) => name === STATION && (params as { id?: string }).id === stationId);

/** Closes all pages over the list of the station's devices. Of a station that was just made, the list is opened. */
export function showDevices({ from, stationId: id }: Pick<AddDeviceParams, 'from' | 'stationId'>): void {
  if (from === 'owner/device') navigate(from);
  else if (isOpen(id)) navigate(STATION, { id, screen: from });
  else {
    navigationRef.dispatch(StackActions.popToTop());
    // It has no data yet, whose zeros would read as figures.
    navigate(STATION, { id, screen: from, initial: false, lastModifiedTime: null });
  }
}
