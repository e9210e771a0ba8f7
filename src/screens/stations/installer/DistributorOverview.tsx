import { View } from 'react-native';
import { type DistributorStatistics, getOverview } from '@/api/overviewApi';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { LoadProblem } from '@/components/state/LoadProblem';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { MessageBell } from '../shared/MessageBell';
import { LiquidGauge } from './LiquidGauge';
import { OverviewStatsCard } from './OverviewStatsCard';
import { contributionFigures, productionFigures, stationFigures } from './overviewFigures';

/** All stations of an installer in one sum. */
export default function DistributorOverview() {
  const { t } = useI18nFormat();
  const { value: statistics, hasFailed, reload } = useFetched('all stations', getOverview);
  const totals: Partial<DistributorStatistics['baseRespVO']> = statistics?.baseRespVO ?? {};
  const unit = statistics ? `(${totals.currentPowerUnit || '--'})` : '';

  return (
    <View style={{ flex: 1 }}>
      <RefreshView onRefresh={() => void reload()}>
        {hasFailed && (
          <Card containerStyle={layoutStyles.container}>
            <LoadProblem onRetry={() => void reload()} />
          </Card>
        )}
        <OverviewStatsCard
          before={<LiquidGauge value={totals.currentPowerStr} text={[t('device.currentP'), unit]} />}
          data={productionFigures(totals)}
          showBg
        />
        <OverviewStatsCard data={stationFigures(totals, statistics?.alarms ?? {})} valueSize={16} showDivice />
        <OverviewStatsCard data={contributionFigures(totals)} valueSize={14} />
      </RefreshView>
      <MessageBell />
    </View>
  );
}
