import { Text, View } from 'react-native';
import type { StrategyPoint } from '@/api/stationApi';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { clockText } from '../shared/priceThresholdRules';
import { ModeChip } from './ModeChip';
import { modeDurations } from './modeDurations';
import { priceModeOf } from './priceModeOf';

interface ModeDurationStripProps {
  points: readonly StrategyPoint[];
  /** The minutes of each point. */
  timeCell: number;
}

const spaced = (minutes: number) => clockText(minutes).replace(':', ' : ');

const share = (minutes: number) => `${minutes / 14.4}%` as const;

/** What the inverter is to do in the course of a day. */
export function ModeDurationStrip({ points, timeCell }: ModeDurationStripProps) {
  const durations = modeDurations(points, timeCell);
  const hours = points.length ? [0, 6, 12, 18, 24] : [0, 24];
  return (
    <Card containerStyle={styles.card}>
      <View aria-hidden style={styles.strip}>
        {durations.map(({ start, end, workMode }) => (
          <View
            key={`${start} ${workMode}`}
            style={[
              styles.bar,
              { left: share(start), width: share(end - start), backgroundColor: priceModeOf(workMode).color },
            ]}
          />
        ))}
      </View>
      <View aria-hidden style={styles.hours}>
        {hours.map((hour) => (
          <Text key={hour} style={styles.hour}>
            {clockText(hour * 60)}
          </Text>
        ))}
      </View>
      {durations.map(({ start, end, workMode }) => (
        <View key={`${start} ${workMode}`} style={styles.duration}>
          <Text style={styles.time}>{`${spaced(start)}-${spaced(end)}`}</Text>
          <ModeChip workMode={workMode} />
        </View>
      ))}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { marginVertical: 16 },
  strip: { height: 10, borderRadius: 8, overflow: 'hidden' },
  bar: { position: 'absolute', height: '100%' },
  hours: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4, marginBottom: 8 },
  hour: { fontSize: 10, lineHeight: 14, color: ink.weak },
  duration: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 42,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  time: { flexShrink: 0, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.normal },
});
