import dayjs from 'dayjs';

/** The period that a chart shows: a day, a month, a year or all years. */
export interface ChartView {
  /** "2025-06-10", "2025-06", "2025" or, for all years, empty. */
  date: string;
  tab: 0 | 1 | 2 | 3;
}

const patterns = ['YYYY-MM-DD', 'YYYY-MM', 'YYYY'];

/** Today, this month, this year or all years: what a chart shows at first, as `DatePickerSelect` does. */
export const presentView = (tab: ChartView['tab']): ChartView => ({
  date: patterns[tab] ? dayjs().format(patterns[tab]) : '',
  tab,
});

/** Minutes east of UTC in which the period is told: a day's own, since clocks may have changed after it. */
export const offsetOf = ({ date, tab }: ChartView): number => dayjs(tab === 0 ? date : undefined).utcOffset();
