import { createLog } from '@/platform/log';
import { CloudError } from './CloudError';
import type { HistoryChartData } from './types';

const log = createLog('cloud');

type Told<T> = { [Field in keyof T]?: T[Field] | null };

/**
 * A history whose lists fit together, so that it can be drawn. Without series it is empty; one that lacks values or
 * times is no answer.
 */
export function wholeHistory(reply: Told<HistoryChartData> | null): HistoryChartData {
  const { legend, legendDesc, unit, data, xaxis, xaxisDesc, utcArr, toUModeArrayList } = reply ?? {};
  if (!legend?.length) return { legend: [], legendDesc: [], unit: [], data: [], xaxis: [], xaxisDesc: [] };

  const series = legend.map((_, place) => data?.[place]);
  if (!xaxis?.every(Boolean) || !series.every(Array.isArray)) {
    log.warn('a history came without its values or times');
    throw new CloudError('unreadable');
  }
  return {
    legend,
    legendDesc: legend.map((key, place) => String(legendDesc?.[place] ?? key)),
    unit: legend.map((_, place) => unit?.[place] ?? ''),
    data: series.map((points = []) => points.map((point) => point ?? {})),
    xaxis: xaxis.map(String),
    xaxisDesc: xaxisDesc ?? xaxis,
    utcArr: utcArr ?? [],
    toUModeArrayList:
      toUModeArrayList?.filter((mode) => mode?.timeArray?.every((range) => range && typeof range === 'string')) ?? [],
  };
}
