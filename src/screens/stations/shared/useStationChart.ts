import { useCallback } from 'react';
import type { HistoryChartData } from '@/api/types';
import { periodQuery } from '@/components/history/periodQuery';
import { useChartPeriod } from '@/components/history/useChartPeriod';
import { useHistoryChart } from '@/components/history/useHistoryChart';
import { has } from '@/theme/has';
import type { StationSource } from './stationSource';

const energies = ['PV_GENERATOR_ELECTRICITY', 'USE_ELECTRICITY'];
/** What this edition does not tell of a day. */
const hiddenPowers = has('batteryHistory') ? [] : ['SOC', 'BATTERY_POWER', 'LOAD_POWER'];

function withoutSeries(reply: HistoryChartData, hidden: readonly string[]): HistoryChartData {
  const keep = <T>(list: readonly T[]) => list.filter((_, place) => !hidden.includes(reply.legend[place]));
  const { legend, legendDesc, unit, data } = reply;
  return { ...reply, legend: keep(legend), legendDesc: keep(legendDesc), unit: keep(unit), data: keep(data) };
}

interface Options {
  stationId?: string;
  /** Today at the station; nothing is asked for before it is known. */
  stationDate?: string;
  getHistory: StationSource['getHistory'];
}

export type StationChart = ReturnType<typeof useStationChart>;

/** A station's history chart: the period and the series in view, and what the cloud tells of them. */
export function useStationChart({ stationId = '', stationDate, getHistory }: Options) {
  const view = useChartPeriod(stationId, stationDate);
  const chart = useHistoryChart(
    stationId || null,
    view,
    async (period) => {
      const reply = await getHistory({ stationId, ...periodQuery(period) });
      return period.dateType === 'day' ? withoutSeries(reply, hiddenPowers) : reply;
    },
    { stationId, energies },
  );
  const { reset } = view;
  const { chooseSeries } = chart;

  return {
    ...view,
    ...chart,
    isLoading: chart.state === 'loading',
    /** Goes back to the present day with its usual series. */
    reset: useCallback(() => {
      reset();
      chooseSeries([]);
    }, [reset, chooseSeries]),
  };
}
