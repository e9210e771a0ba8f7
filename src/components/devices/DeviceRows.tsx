import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { StationDeviceItem } from './stationDeviceItem';

interface DeviceRowsProps {
  rows: readonly StationDeviceItem[];
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => Promise<void>;
  renderRow: (device: StationDeviceItem) => ReactNode;
}

/** The devices of a station in a card, one under the other. */
export function DeviceRows({ rows, isLoading, hasFailed, reload, renderRow }: DeviceRowsProps) {
  const { t } = useI18nFormat();
  const state = rows.length > 0 ? 'value' : isLoading ? 'loading' : hasFailed ? 'problem' : 'empty';

  return (
    <Card containerStyle={layoutStyles.container} contentStyle={styles.content}>
      <StateView
        isCard
        of={{ state, value: rows, hasFailed, reload }}
        empty={<Empty text={t('overview.emptyDevice')} />}
      >
        {(devices) =>
          devices.map((device, place) => (
            <View key={device.id} style={place > 0 && styles.line}>
              {renderRow(device)}
            </View>
          ))
        }
      </StateView>
    </Card>
  );
}

const styles = myStyleSheet.create({
  content: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
});
