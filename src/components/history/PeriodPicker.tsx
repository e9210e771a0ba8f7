import { DatePickerSelect } from '@/components/filters/DatePickerSelect';
import type { PeriodInView } from './useChartPeriod';

interface PeriodPickerProps {
  view: PeriodInView;
  /** Tabs wait for the chart. */
  isLoading?: boolean;
  isFullScreen?: boolean;
  /** Without the tabs only days can be chosen. */
  hasTabs?: boolean;
}

/** Chooses the period of a history. */
export const PeriodPicker = ({ view, isLoading, isFullScreen, hasTabs }: PeriodPickerProps) => (
  <DatePickerSelect
    tabList={view.tabs}
    isShowTab={hasTabs}
    params={view.period}
    defaultDate={view.period.date}
    defaultDateType={view.period.dateType}
    rightDisabledDate={view.today}
    disabled={isLoading}
    isFullScreen={isFullScreen}
    tabCallback={view.openTab}
    previousDayCallback={view.openDate}
    nextDayCallback={view.openDate}
    pickerConfirmCallback={view.openDate}
  />
);
