import { useMemo } from 'react';
import { getRevenueData, getSingleStationData } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useStore } from '@/core/store/store';
import { stationHeaderInfo } from '../cards/StationHeaderInfo';
import type { StationSource } from './stationSource';
import { useInverterRegisters } from './useInverterRegisters';
import { useStationDate } from './useStationDate';

export type StationFigures = ReturnType<typeof useStationFigures>;

/** The live figures of a station. Those of another one are gone at once when the id changes. */
export function useStationFigures(stationId: string | undefined, source: StationSource) {
  const datePattern = useStore(({ app }) => app.dateType);
  const station = { stationId: stationId ?? '' };
  const key = stationId ?? null;

  const flow = useFetched(key, () => getSingleStationData(station));
  const header = useFetched(key, () => source.getHeader(station));
  const totals = useFetched(key, () => source.getTotals(station));
  const inverter = flow.value?.singleEnergyInverterProps;
  const sn = inverter?.sn ?? '';
  const revenue = useFetched(inverter ? `${stationId} ${sn}` : null, () => getRevenueData(sn));

  useInverterRegisters(inverter);
  useStationDate(station.stationId, header.value);

  const all = [flow, header, totals, revenue];
  return {
    flow,
    header,
    totals,
    revenue,
    inverter,
    info: useMemo(() => header.value && stationHeaderInfo(header.value, datePattern), [header.value, datePattern]),
    /** What is shown could not be renewed. */
    isOutdated: [flow, header, totals].some(({ value, hasFailed }) => hasFailed && value !== undefined),
    refresh: async () => {
      await Promise.all(all.map(({ reload }) => reload()));
    },
  };
}
