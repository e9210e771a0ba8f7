import { useCallback, useMemo, useState } from 'react';
import { dateOfKind } from '@/components/filters/dateSteps';
import type { DateNavEvent, DateTab } from '@/components/filters/useDateNavigation';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { getDateFormatByDateType } from './timeHelpers';
import type { ChartPeriod } from './toChartRecord';
import { useDatePattern } from './useDatePattern';

/** The period in view, and the ways to another one. */
export interface PeriodInView {
  period: ChartPeriod;
  /** The last day that can be seen; empty while it is not known. */
  today: string;
  tabs: readonly DateTab[];
  openTab: (event: DateNavEvent) => void;
  openDate: (event: DateNavEvent) => void;
  /** Back to where the page began. */
  reset: () => void;
}

/** The period that a history page shows: `first`, or today, until another one is chosen. Another key begins anew. */
export function useChartPeriod(key: string, latest: string | null | undefined, first?: ChartPeriod): PeriodInView {
  const { t } = useI18nFormat();
  const datePattern = useDatePattern();
  const [chosen, setChosen] = useState<{ key: string; period: ChartPeriod }>();
  const today = latest ? dateOfKind(latest, 'day') : '';
  const { date, dateType } = (chosen?.key === key && chosen.period) || first || { date: today, dateType: 'day' };
  const period = useMemo((): ChartPeriod => ({ date, dateType }), [date, dateType]);

  const tabs = useMemo(
    (): DateTab[] => [
      { dateType: 'day', pickerType: datePattern, name: t('past.day') },
      { dateType: 'month', pickerType: getDateFormatByDateType(datePattern, 'month'), name: t('past.month') },
      { dateType: 'year', pickerType: 'YYYY', name: t('past.year') },
      { dateType: 'toDate', pickerType: '', name: t('overView.total') },
    ],
    [datePattern, t],
  );

  const choose = (next: ChartPeriod) => setChosen({ key, period: next });
  return {
    period,
    today,
    tabs,
    /** A tab opens the period that holds today. */
    openTab: ({ currentType }) => choose({ date: dateOfKind(today, currentType), dateType: currentType }),
    openDate: ({ currentDate, currentType }) => choose({ date: currentDate, dateType: currentType }),
    reset: useCallback(() => setChosen(undefined), []),
  };
}
