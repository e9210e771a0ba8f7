import { useEffect } from 'react';
import type { StationCurrentInfo } from '@/api/types';
import { rememberStationDate } from '@/core/session/stationToday';
import { toldDate } from '../cards/StationHeaderInfo';

/** Tells the history pages of devices what day it is at the station in view. */
export function useStationDate(info: StationCurrentInfo | undefined): void {
  useEffect(() => {
    rememberStationDate(toldDate(info?.stationDate));
  }, [info]);
}
