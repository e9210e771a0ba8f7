import { useState } from 'react';
import { ParamsSelect } from '@/components/filters/ParamsSelect';
import { DateField } from '@/components/forms/DateField';
import { ExportLink } from '@/components/history/ExportLink';
import { HistoryChartCard } from '@/components/history/HistoryChartCard';
import { PeriodPicker } from '@/components/history/PeriodPicker';
import { useChartPeriod } from '@/components/history/useChartPeriod';
import { useDatePattern } from '@/components/history/useDatePattern';
import { useHistoryChart } from '@/components/history/useHistoryChart';
import { layoutStyles } from '@/components/kit/layoutStyles';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import type { HistorySource, Parameters } from './historySources';

interface ParameterCardProps {
  sn: string;
  stationId: string;
  /** At the station. */
  today: string;
  source: HistorySource;
  parameters: Fetched<Parameters>;
}

const none: string[] = [];

/** One day of values that the user puts together. */
export function ParameterCard({ sn, stationId, today, source, parameters }: ParameterCardProps) {
  const { t } = useI18nFormat();
  const datePattern = useDatePattern();
  const view = useChartPeriod(sn, today);
  const [choice, setChoice] = useState<string[]>();
  const { usual = none, groups = [] } = parameters.value ?? {};
  const keys = choice ?? usual;
  const chart = useHistoryChart(keys.length ? sn : null, view, ({ date }) => source.getDay(sn, date, keys), {
    stationId,
    parameters: keys,
  });

  const hasNoParameters = parameters.state === 'problem';
  const isLoading = chart.state === 'loading' && !hasNoParameters;
  const options = groups.flatMap((group) => group.options);
  const chosen = keys.flatMap((key) => options.find((option) => option.key === key) ?? []);
  const openExport =
    source.canExport && parameters.value
      ? () =>
          navigate('/station/device/history-export', { sn, stationId, otherKeys: chosen, otherParamOptions: groups })
      : undefined;

  return (
    <HistoryChartCard
      title={t('inverter.other_info')}
      style={layoutStyles.container}
      record={chart.record}
      loading={isLoading}
      hasFailed={chart.hasFailed || hasNoParameters}
      onRetry={() => void (hasNoParameters ? parameters : chart).reload()}
      before={
        <DateField
          value={view.period.date}
          maxDate={view.today}
          format={datePattern}
          onChange={(date) => view.openDate({ currentDate: date, currentType: 'day', currentTabIndex: 0 })}
        />
      }
      select={
        <ParamsSelect
          orderByGroup
          isReset
          tip={t('inverter.paramsTip')}
          options={groups}
          value={chosen}
          onChange={(options) => setChoice(options.map(({ key }) => String(key)))}
        />
      }
      after={openExport && <ExportLink onPress={openExport} />}
      fullScreenBefore={<PeriodPicker view={view} isLoading={isLoading} isFullScreen hasTabs={false} />}
      onExportChange={openExport}
    />
  );
}
