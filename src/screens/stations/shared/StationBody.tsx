import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ParamsSelect } from '@/components/filters/ParamsSelect';
import { HistoryChartCard } from '@/components/history/HistoryChartCard';
import { PeriodPicker } from '@/components/history/PeriodPicker';
import { Card } from '@/components/kit/Card';
import { LoadProblem } from '@/components/kit/LoadProblem';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { ContributionCard } from '@/components/stations/ContributionCard';
import { GenerationTotalsCard } from '@/components/stations/GenerationTotalsCard';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { has } from '@/theme/has';
import { EnergyBalanceCard } from '../cards/EnergyBalanceCard';
import { RevenueCard } from '../cards/RevenueCard';
import { EnergyFlowCard } from '../energyFlow/EnergyFlowCard';
import { AnimatedHeader } from './AnimatedHeader';
import { Folding } from './Folding';
import type { StationChart } from './useStationChart';
import type { StationFigures } from './useStationFigures';
import { useWorkMode } from './useWorkMode';
import { WorkModeRow } from './WorkModeRow';

interface StationBodyProps {
  stationId?: string;
  figures: StationFigures;
  chart: StationChart;
  /** Whether this user may set the work mode: the card, and the row of the system strategy. */
  hasWorkMode: boolean;
  hasStrategy?: boolean;
  /** It is not known yet whether this user may. */
  awaitsRights?: boolean;
  /** Loads what else the page shows anew. */
  onRefresh?: () => Promise<void>;
  /** Stands below the chart. */
  children?: ReactNode;
}

/** All that a station's page tells of it: what flows now, what it earned, its history and what it spared the air. */
export function StationBody({
  stationId,
  figures,
  chart,
  hasWorkMode,
  hasStrategy = hasWorkMode,
  awaitsRights = false,
  onRefresh,
  children,
}: StationBodyProps) {
  const { flow, header, totals, revenue, inverter, info } = figures;
  const workMode = useWorkMode({ flow: flow.value, country: header.value?.country });
  const [isFull, setFull] = useState(false);
  const [headerTop, setHeaderTop] = useState(0);
  const [isStuck, setStuck] = useState(false);

  const refresh = async () => {
    await Promise.all([figures.refresh(), chart.reload(), onRefresh?.()]);
  };
  useRegularRefresh(() => void refresh(), !isFull);

  // The history begins with the station's present day.
  const hasNoDate = header.state === 'problem';
  const isSingle = flow.value?.isSingleInverter === true;
  // These keep their room until it is known whether they belong here: nothing moves under the user's finger.
  const isStrategy = isSingle && workMode.hasStrategy;
  const isStrategyOpen =
    flow.state === 'loading' || (isSingle && header.state === 'loading') || (isStrategy && awaitsRights);
  const isRevenueOpen = flow.state === 'loading' || (!!inverter && revenue.state === 'loading');
  const strategyRow = has('systemStrategy') && (
    <Folding isShown={(hasStrategy || awaitsRights) && (isStrategyOpen || isStrategy)}>
      <WorkModeRow isStrategy isWaiting={isStrategyOpen} onPress={workMode.open} />
    </Folding>
  );

  return (
    <RefreshView
      onRefresh={refresh}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setStuck(nativeEvent.contentOffset.y > headerTop)}
    >
      <View onLayout={({ nativeEvent }) => setHeaderTop(nativeEvent.layout.height)}>
        {figures.isOutdated && (
          <Card containerStyle={layoutStyles.container} contentStyle={styles.note}>
            <LoadProblem onRetry={() => void refresh()} />
          </Card>
        )}
        <EnergyFlowCard
          {...info}
          powerData={flow.value}
          state={flow.state}
          onRetry={() => void flow.reload()}
          systemStrategyElement={strategyRow}
        />
        {isSingle && hasWorkMode && !isStrategyOpen && !workMode.hasStrategy && (
          <Card containerStyle={layoutStyles.container}>
            <WorkModeRow isStrategy={false} onPress={workMode.open} />
          </Card>
        )}
        {has('systemStrategy') && (
          <Folding isShown={isRevenueOpen || !!revenue.value}>
            <RevenueCard
              revenueData={revenue.value}
              stationId={stationId}
              stationDate={info?.stationDate}
              sn={inverter?.sn}
              state={isRevenueOpen ? 'loading' : 'value'}
            />
          </Folding>
        )}
        <GenerationTotalsCard {...totals.value} state={totals.state} onRetry={() => void totals.reload()} />
      </View>
      <AnimatedHeader isStuck={isStuck}>
        <PeriodPicker view={chart} isLoading={chart.isLoading} />
      </AnimatedHeader>
      <View>
        <HistoryChartCard
          record={chart.record}
          loading={chart.isLoading && !hasNoDate}
          hasFailed={chart.hasFailed || hasNoDate}
          onRetry={() => void refresh()}
          style={styles.chart}
          before={
            !hasNoDate && (
              <EnergyBalanceCard
                stationId={stationId}
                stationDate={info?.stationDate}
                charParams={chart.period}
                showPercent={!flow.value?.hidePercent}
              />
            )
          }
          select={<ParamsSelect options={chart.options} value={chart.chosen} onChange={chart.chooseSeries} />}
          fullScreenBefore={<PeriodPicker view={chart} isLoading={chart.isLoading} isFullScreen />}
          onFullScreenChange={setFull}
        />
        {children}
        <ContributionCard {...info} state={header.state} onRetry={() => void header.reload()} />
      </View>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  note: { paddingVertical: 8 },
  /** Reads as one card with the date header above it. */
  chart: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
