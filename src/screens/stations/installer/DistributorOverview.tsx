import { View } from 'react-native';
import { type DistributorStatistics, getOverview } from '@/api/overviewApi';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { LiquidGauge } from '@/components/stations/LiquidGauge';
import { OverviewStatsCard } from '@/components/stations/OverviewStatsCard';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { MessageBell } from '../shared/MessageBell';
import { contributionFigures, productionFigures, stationFigures } from './overviewFigures';

/** All stations of an installer in one sum. */
export default function DistributorOverview() {
  const overview = useFetched('all stations', getOverview);

  return (
    <View style={{ flex: 1 }}>
      <RefreshView onRefresh={overview.reload}>
        <StateView of={overview} waiting={<Statistics />}>
          {(statistics) => <Statistics {...statistics} />}
        </StateView>
      </RefreshView>
      <MessageBell />
    </View>
  );
}

function Statistics({ baseRespVO: totals, alarms }: Partial<DistributorStatistics>) {
  const { t } = useI18nFormat();
  const unit = totals ? `(${totals.currentPowerUnit || '--'})` : '';
  return (
    <>
      <OverviewStatsCard
        before={<LiquidGauge value={totals?.currentPowerStr} text={[t('device.currentP'), unit]} />}
        data={productionFigures(totals ?? {})}
        showBg
      />
      <OverviewStatsCard data={stationFigures(totals ?? {}, alarms ?? {})} valueSize={16} showDivice />
      <OverviewStatsCard data={contributionFigures(totals ?? {})} valueSize={14} />
    </>
  );
}
