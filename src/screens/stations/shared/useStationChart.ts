import { useCallback, useMemo, useRef, useState } from 'react';
import type { PeriodQuery } from '@/api/types';
import { type DateKind, dateOfKind } from '@/components/filters/dateSteps';
import type { DateNavEvent, DateTab } from '@/components/filters/useDateNavigation';
import type { PopupOption } from '@/components/forms/popupOptions';
import { getDateFormatByDateType } from '@/components/history/timeHelpers';
import { type ChartPeriod, type ChartRecord, shownSeries, toChartRecord } from '@/components/history/toChartRecord';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { has } from '@/theme/has';
import type { StationSource } from './stationSource';

const energies = ['PV_GENERATOR_ELECTRICITY', 'USE_ELECTRICITY'];
/** What this edition does not tell of a day. */
const hiddenPowers = has('batteryHistory') ? [] : ['SOC', 'BATTERY_POWER', 'LOAD_POWER'];

/** What the user chose to see of a station; without a period it is today. */
interface Choice {
  stationId?: string;
  period?: ChartPeriod;
  series: readonly string[];
}

const noChoice: Choice = { series: [] };

const queryOf = ({ date, dateType }: ChartPeriod): PeriodQuery => ({
  date,
  dateType: dateType === 'toDate' ? 'ALL_YEAR' : (dateType.toUpperCase() as PeriodQuery['dateType']),
});

interface Options {
  stationId?: string;
  /** Today at the station; nothing is asked for before it is known. */
  stationDate?: string;
  getHistory: StationSource['getHistory'];
}

export type StationChart = ReturnType<typeof useStationChart>;

/** A station's history chart: the period and the series in view, and what the cloud tells of them. */
export function useStationChart({ stationId, stationDate = '', getHistory }: Options) {
  const { t } = useI18nFormat();
  const datePattern = useStore(({ app }) => app.dateType) || 'YYYY.MM.DD';
  const [made, setMade] = useState(noChoice);
  const [refreshes, setRefreshes] = useState(0);
  const choice = made.stationId === stationId ? made : noChoice;
  const choose = (change: Partial<Choice>) => setMade({ ...choice, ...change, stationId });

  const today = stationDate && dateOfKind(stationDate, 'day');
  const { date, dateType } = choice.period ?? { date: today, dateType: 'day' as const };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record also asks the cards of the period to load anew
  const period = useMemo((): ChartPeriod => ({ date, dateType }), [date, dateType, refreshes]);
  const isKnown = !!stationId && !!stationDate;
  const { state, value, hasFailed, reload } = useFetched(
    isKnown ? `${stationId} ${dateType} ${date}` : null,
    () => getHistory({ stationId: stationId!, ...queryOf(period) }),
    { isEmpty: ({ legend }) => !legend.length },
  );

  const view = useMemo(() => {
    if (!value) return undefined;
    const hidden = dateType === 'day' ? hiddenPowers : [];
    const legend = value.legend.filter((key) => !hidden.includes(key));
    const shown = shownSeries(legend, choice.series, { dateType }, energies);
    const options = legend.map((key): PopupOption => ({ key, header: value.legendDesc[value.legend.indexOf(key)] }));
    return {
      record: toChartRecord(value, shown, { date, dateType }, datePattern),
      options,
      chosen: options.filter(({ key }) => shown.includes(String(key))),
    };
  }, [value, choice.series, date, dateType, datePattern]);

  // The chart in view gives way to the next period's when that has come, not to an empty one.
  const previous = useRef<{ stationId?: string; record?: ChartRecord }>({});
  if (view) previous.current = { stationId, record: view.record };
  const isLoading = state === 'loading';
  const isPrevious = isLoading && previous.current.stationId === stationId;

  const tabs = useMemo(
    (): DateTab[] => [
      { dateType: 'day', pickerType: datePattern, name: t('past.day') },
      { dateType: 'month', pickerType: getDateFormatByDateType(datePattern, 'month'), name: t('past.month') },
      { dateType: 'year', pickerType: 'YYYY', name: t('past.year') },
      { dateType: 'toDate', pickerType: '', name: t('overView.total') },
    ],
    [datePattern, t],
  );

  return {
    tabs,
    today,
    period,
    /** A tab opens the period that holds the station's present day. */
    openTab: ({ currentType }: DateNavEvent) =>
      choose({ period: { date: dateOfKind(today, currentType), dateType: currentType } }),
    openDate: ({ currentDate, currentType }: DateNavEvent) =>
      choose({ period: { date: currentDate, dateType: currentType as DateKind } }),
    options: view?.options ?? [],
    chosen: view?.chosen ?? [],
    chooseSeries: (series: readonly PopupOption[]) => choose({ series: series.map(({ key }) => String(key)) }),
    record: isPrevious ? previous.current.record : view?.record,
    isLoading,
    hasFailed,
    /** Goes back to the present day with its usual series. */
    reset: useCallback(() => setMade(noChoice), []),
    reload: async () => {
      setRefreshes((count) => count + 1);
      await reload();
    },
  };
}
