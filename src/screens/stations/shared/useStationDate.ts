import { useEffect } from 'react';
import type { StationCurrentInfo } from '@/api/types';
import { rememberStationDate } from '@/core/session/stationToday';
import { toldDate } from '../cards/StationHeaderInfo';

/** Tells the history pages of devices what day it is at their station. */
export function useStationDate(stationId: string, info: StationCurrentInfo | undefined): void {
  useEffect(() => {
    const date = toldDate(info?.stationDate);
    if (date) rememberStationDate(stationId, date);
  }, [stationId, info]);
}
