import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { LoadProblem } from '@/components/state/LoadProblem';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { StationDeviceItem } from './stationDeviceItem';

interface DeviceRowsProps {
  rows: readonly StationDeviceItem[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  renderRow: (device: StationDeviceItem) => ReactNode;
}

/** The devices of a station in a card, one under the other. */
export function DeviceRows({ rows, isLoading, hasFailed, onRetry, renderRow }: DeviceRowsProps) {
  const { t } = useI18nFormat();
  const isEmpty = rows.length === 0 && !isLoading && !hasFailed;

  return (
    <Card containerStyle={layoutStyles.container} contentStyle={styles.content}>
      {hasFailed && (
        <View style={styles.note}>
          <LoadProblem onRetry={onRetry} />
        </View>
      )}
      {rows.map((device, place) => (
        <View key={device.id} style={place > 0 && styles.line}>
          {renderRow(device)}
        </View>
      ))}
      {isLoading && <LoadingAnimation loadStyle={styles.loading} />}
      {isEmpty && <Empty text={t('overview.emptyDevice')} />}
    </Card>
  );
}

const styles = myStyleSheet.create({
  content: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
  note: { paddingVertical: 16 },
  loading: { width: 30, height: 30 },
});
