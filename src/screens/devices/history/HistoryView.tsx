import { useDeviceTab } from '@/components/devices/useDeviceTab';
import { ParamsSelect } from '@/components/filters/ParamsSelect';
import { HistoryChartCard } from '@/components/history/HistoryChartCard';
import { PeriodPicker } from '@/components/history/PeriodPicker';
import { periodQuery } from '@/components/history/periodQuery';
import { useChartPeriod } from '@/components/history/useChartPeriod';
import { useHistoryChart } from '@/components/history/useHistoryChart';
import { Empty } from '@/components/kit/Empty';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { useFetched } from '@/core/fetch/useFetched';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { HistorySource } from './historySources';
import { ParameterCard } from './ParameterCard';
import { useStationToday } from './useStationToday';

/** Power and energy of the selected device in any period, and one day of its other values. */
export function HistoryView({ sourceOf }: { sourceOf: (sn: string) => HistorySource }) {
  const { sn, stationId } = useDeviceTab();
  return sn ? <History key={sn} sn={sn} stationId={stationId} source={sourceOf(sn)} /> : <Empty />;
}

interface HistoryProps {
  sn: string;
  stationId: string;
  source: HistorySource;
}

function History({ sn, stationId, source }: HistoryProps) {
  const { t } = useI18nFormat();
  const today = useStationToday(stationId);
  const view = useChartPeriod(sn, today);
  const chart = useHistoryChart(sn, view, (period) => source.getPower({ sn, ...periodQuery(period) }), {
    ...source,
    stationId,
  });
  const isLoading = chart.state === 'loading';
  const hadPower = useLastKnown(chart.state === 'value' || undefined);
  const parameters = useFetched(sn, () => source.getParameters(sn), {
    asksOnce: true,
    isEmpty: ({ usual }) => !usual.length,
  });
  const hasParameters = parameters.state !== 'empty';
  // An empty period must leave the way to others. Only a device that has no parameters either has no history at all.
  if (chart.state === 'empty' && !hadPower && !hasParameters) return <Empty />;

  return (
    <RefreshView hasPullRefresh={false}>
      <HistoryChartCard
        title={t('inverter.power_generate')}
        style={layoutStyles.container}
        record={chart.record}
        loading={isLoading}
        hasFailed={chart.hasFailed}
        onRetry={() => void chart.reload()}
        before={<PeriodPicker view={view} isLoading={isLoading} />}
        select={
          chart.options.length > 0 && (
            <ParamsSelect options={chart.options} value={chart.chosen} onChange={chart.chooseSeries} />
          )
        }
        fullScreenBefore={<PeriodPicker view={view} isLoading={isLoading} isFullScreen />}
      />
      {hasParameters && (
        <ParameterCard sn={sn} stationId={stationId} today={today} source={source} parameters={parameters} />
      )}
    </RefreshView>
  );
}
