import { useEffect } from 'react';
import type { StationCurrentInfo } from '@/api/types';
import { selectedStation } from '@/core/session/sessionGlobals';

/** Tells the history pages of devices what day it is at the station in view. */
export function useStationDate(info: StationCurrentInfo | undefined): void {
  useEffect(() => {
    selectedStation.stationDate = info?.stationDate ?? null;
  }, [info]);
}
