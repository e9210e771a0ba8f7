import type { HistoryChartData } from '@/api/types';
import type { ToUMarkArea } from '@/components/charts/areasOnAxis';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { generateTimeArray, toUModeMap } from './timeHelpers';

interface ToUPointMark {
  color?: string;
  text: string;
}

const minute = (time: string) => time.slice(0, 'HH:mm'.length);

/** A range across midnight as two of the same day. */
function withinDay(range: string): string[] {
  const [start, end] = range.split('-');
  const isAcross = end < start && minute(end) !== '00:00';
  if (isAcross) return [`${start}-24:00:00`, `00:00:00-${end}`];
  return [minute(end) === '00:00' ? `${start}-24:00:00` : range];
}

/** A day's time-of-use plan for its chart: the areas behind the curves, and the mode at each time ("HH:mm"). */
export function buildToUAreas(plan: HistoryChartData['toUModeArrayList']) {
  const areas: ToUMarkArea[] = [];
  const marks = new Map<string, ToUPointMark>();
  for (const { modeCode, timeArray } of plan ?? []) {
    const mode = Object.entries(toUModeMap).find(([code]) => code === (modeCode ?? 'GENERAL_MODE'))?.[1];
    const mark = { color: mode?.backgroundColor, text: mode ? i18nFormat(mode.text) : '' };
    for (const range of timeArray) {
      const [start, end] = range.split('-').map(minute);
      areas.push([{ xAxis: start, itemStyle: { color: mark.color } }, { xAxis: end }]);
    }
    // Where ranges overlap, the first one counts.
    for (const time of generateTimeArray(timeArray.flatMap(withinDay)).map(minute)) {
      if (!marks.has(time)) marks.set(time, mark);
    }
  }
  return { areas, marks };
}
