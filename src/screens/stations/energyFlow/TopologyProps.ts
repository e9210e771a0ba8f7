import type { SingleStationData } from '@/api/stationApi';

export interface TopologyProps {
  data: SingleStationData;
  /** Of the area that the diagram fills. */
  width: number;
}
