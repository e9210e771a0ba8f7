import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SingleStationData } from '@/api/stationApi';
import { WIcon } from '@/components/icons/WIcon';
import { Card } from '@/components/kit/Card';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { LoadProblem } from '@/components/kit/LoadProblem';
import type { CardState } from '@/components/state/CardState';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import type { StationHeaderInfo } from '../cards/StationHeaderInfo';
import { FiveNodesTopology } from './FiveNodesTopology';
import { FourNodesTopology } from './FourNodesTopology';
import { diagramSize } from './flowRules';
import { StatusChip } from './StatusChip';
import { ThirdNodesTopology } from './ThirdNodesTopology';

/** `state` is that of `powerData`. */
export interface EnergyFlowCardProps
  extends Partial<Pick<StationHeaderInfo, 'weatherIcon' | 'weather' | 'status'>>,
    CardState {
  powerData?: SingleStationData | null;
  /** Stands under the diagram, such as the entry to the work mode. */
  systemStrategyElement?: ReactNode;
}

const topologies = { 3: ThirdNodesTopology, 4: FourNodesTopology, 5: FiveNodesTopology };

/** What flows where in a station, now. */
export const EnergyFlowCard = memo(function EnergyFlowCard({
  status = '--',
  weatherIcon = '100',
  weather = '--',
  powerData,
  systemStrategyElement,
  state,
  onRetry,
}: EnergyFlowCardProps) {
  const [width, setWidth] = useState(0);
  const Topology = powerData && topologies[diagramSize(powerData)];

  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={styles.head}>
          <StatusChip status={status} />
          {weatherIcon ? (
            <View style={styles.weather}>
              <WIcon name={`qi-${weatherIcon}`} size={16} color={appTheme.buttonColor} />
              <Text style={styles.weatherText}>{weather}</Text>
            </View>
          ) : null}
        </View>
        {Topology && width > 0 && <Topology data={powerData} width={width} />}
        {!powerData && state === 'loading' && <LoadingAnimation loadStyle={styles.loading} />}
        {!powerData && state === 'problem' && <LoadProblem onRetry={onRetry} />}
      </View>
      {systemStrategyElement}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  content: { padding: 0 },
  area: { height: 352, justifyContent: 'center' },
  head: {
    position: 'absolute',
    top: 16,
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  weather: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  weatherText: { fontSize: 14, lineHeight: 20, color: ink.normal },
  loading: { width: 30, height: 30 },
});
