import { DatePickerSelect as DateNavigator } from '@/components/filters/DatePickerSelect';
import type { DateNavEvent } from '@/components/filters/useDateNavigation';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { customTimeFormatV1 } from '../core/customTimeFormatV1';
import { type ChartView, presentView } from './ChartView';

interface DatePickerSelectProps {
  tabs?: readonly ChartView['tab'][];
  /** The one that the page shows. */
  tab?: ChartView['tab'];
  onChange: (view: ChartView) => void;
}

const allTabs = [0, 1, 2, 3] as const;
const kinds = ['day', 'month', 'year', 'toDate'] as const;
const wheels = ['YYYY-MM-DD', 'YYYY-MM', 'YYYY', ''];

/** The period of a chart: day, month, year or all years, or some of them. It starts at the present one. */
export function DatePickerSelect({ tabs = allTabs, tab = tabs[0], onChange }: DatePickerSelectProps) {
  const { t } = useI18nFormat();
  const first = kinds[tab];
  const report = ({ currentDate: date, currentTabIndex }: DateNavEvent) =>
    onChange({ date, tab: tabs[currentTabIndex] });

  return (
    <DateNavigator
      tabList={tabs.map((tab) => ({ dateType: kinds[tab], pickerType: wheels[tab], name: t(kinds[tab]) }))}
      textOf={(date, kind) => customTimeFormatV1(date, kind === 'month' || kind === 'year' ? kind : 'day')}
      params={{ date: '', dateType: first }}
      defaultDateType={first}
      rightDisabledDate={presentView(0).date}
      tabCallback={report}
      previousDayCallback={report}
      nextDayCallback={report}
      pickerConfirmCallback={report}
    />
  );
}
