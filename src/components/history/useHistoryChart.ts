import { useCallback, useMemo, useRef, useState } from 'react';
import type { HistoryChartData } from '@/api/types';
import type { PopupOption } from '@/components/forms/popupOptions';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { rememberStationZone } from '@/core/session/stationToday';
import { type ChartPeriod, type ChartRecord, shownSeries, toChartRecord } from './toChartRecord';
import type { PeriodInView } from './useChartPeriod';
import { useDatePattern } from './useDatePattern';

/** A period's reply as a chart, with the choice of its series. */
export interface HistoryChart extends Fetched<HistoryChartData> {
  /** The chart in view gives way to the next period's when that has come, not to an empty one. */
  record?: ChartRecord;
  options: readonly PopupOption[];
  chosen: readonly PopupOption[];
  /** None: the usual ones. */
  chooseSeries: (series: readonly PopupOption[]) => void;
}

interface Options {
  /** Where this is measured. */
  stationId?: string;
  /** The series that periods other than a day show at first. */
  energies?: readonly string[];
  /** What the user has put together: these are asked for and shown in this order. */
  parameters?: readonly string[];
}

const noKeys: readonly string[] = [];

/**
 * What the cloud tells of a station or device in the period in view. The key names it; nothing is asked while that is
 * null or today is not known.
 */
export function useHistoryChart(
  key: string | null,
  { period, today }: Pick<PeriodInView, 'period' | 'today'>,
  ask: (period: ChartPeriod, signal: AbortSignal) => Promise<HistoryChartData>,
  { stationId, energies = noKeys, parameters }: Options = {},
): HistoryChart {
  const datePattern = useDatePattern();
  const [choice, setChoice] = useState({ key, series: noKeys });
  const series = choice.key === key ? choice.series : noKeys;
  const isKnown = key !== null && today !== '';
  const fetched = useFetched(
    isKnown ? [key, period.dateType, period.date, ...(parameters ?? noKeys)].join(' ') : null,
    async (signal) => {
      const reply = await ask(period, signal);
      // Longer periods don't tell it, and other days may have another one.
      const zone = period.date === today && reply.utcArr?.at(-1);
      if (stationId && zone) rememberStationZone(stationId, zone);
      return reply;
    },
    { isEmpty: ({ legend }) => !legend.length },
  );
  const { state, value } = fetched;

  const view = useMemo(() => {
    if (!value) return undefined;
    const shown =
      parameters?.filter((name) => value.legend.includes(name)) ?? shownSeries(value.legend, series, period, energies);
    const options = value.legend.map((name, place): PopupOption => ({ key: name, header: value.legendDesc[place] }));
    return {
      record: toChartRecord(value, shown, period, datePattern, !!parameters),
      options,
      chosen: options.filter((option) => shown.includes(String(option.key))),
    };
  }, [value, series, period, energies, parameters, datePattern]);

  const latest = useRef({ key, view });
  if (view || latest.current.key !== key) latest.current = { key, view };
  const { record, options = [], chosen = [] } = latest.current.view ?? {};

  return {
    ...fetched,
    // What failed to load has no chart; the choice of series stays.
    record: view || state === 'loading' ? record : undefined,
    options,
    chosen,
    chooseSeries: useCallback(
      (chosen: readonly PopupOption[]) => setChoice({ key, series: chosen.map((option) => String(option.key)) }),
      [key],
    ),
  };
}
