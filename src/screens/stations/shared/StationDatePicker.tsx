import { DatePickerSelect } from '@/components/filters/DatePickerSelect';
import type { StationChart } from './useStationChart';

interface StationDatePickerProps {
  chart: StationChart;
  isFullScreen?: boolean;
}

/** Chooses the period of a station's chart. */
export const StationDatePicker = ({ chart, isFullScreen }: StationDatePickerProps) => (
  <DatePickerSelect
    tabList={chart.tabs}
    params={chart.period}
    defaultDate={chart.period.date}
    defaultDateType={chart.period.dateType}
    rightDisabledDate={chart.today}
    disabled={chart.isLoading}
    isFullScreen={isFullScreen}
    tabCallback={chart.openTab}
    previousDayCallback={chart.openDate}
    nextDayCallback={chart.openDate}
    pickerConfirmCallback={chart.openDate}
  />
);
