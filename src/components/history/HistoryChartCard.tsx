import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { ChartCard, type ChartCardProps } from '@/components/charts/ChartCard';
import { chartStyles } from '@/components/charts/chartStyles';
import { scaled } from '@/components/charts/scaled';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { TurnedChart } from './TurnedChart';
import type { ChartRecord } from './toChartRecord';

interface HistoryChartCardProps extends Omit<ChartCardProps, keyof ChartRecord | 'pure' | 'id'> {
  title?: string;
  /** Nothing while no chart is known. */
  record?: ChartRecord;
  /** Stands beside the button that opens the chart in full size, such as the choice of series. */
  select?: ReactNode;
  /** Stands above the chart in full size, such as its date navigator. */
  fullScreenBefore?: ReactNode;
  /** Offers to export from the chart in full size. */
  onExportChange?: () => void;
  onFullScreenChange?: (isFull: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A card with a history chart, which can also fill the screen. */
export function HistoryChartCard({
  title,
  record,
  select,
  before,
  after,
  fullScreenBefore,
  onExportChange,
  onFullScreenChange,
  style,
  ...chart
}: HistoryChartCardProps) {
  const { t } = useI18nFormat();
  const [isFull, setFull] = useState(false);
  const show = (isNowFull: boolean) => {
    setFull(isNowFull);
    onFullScreenChange?.(isNowFull);
  };

  return (
    <Card containerStyle={[chartStyles['chart-view'], style]}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {before}
      <View style={styles.row}>
        <View style={styles.select}>{select}</View>
        <CustomIcon
          name="icon_app_fullScreen_24"
          size={20}
          color={appTheme.buttonColor}
          aria-label={t('base.fullScreen')}
          onPress={() => show(true)}
        />
      </View>
      <View style={chart.loading && record && chartStyles.previous}>
        <ChartCard pure chartHeight={scaled(300)} {...record} {...chart} />
      </View>
      {chart.loading && (
        <LoadingAnimation loadStyle={styles.loading} style={[styles.overlay, { bottom: scaled(150) }]} />
      )}
      {after}
      {isFull && (
        <TurnedChart
          {...record}
          {...chart}
          before={fullScreenBefore}
          onExportChange={onExportChange}
          onClose={() => show(false)}
        />
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 50, marginBottom: 16 },
  select: { flex: 1 },
  loading: { width: 30, height: 30 },
  overlay: { position: 'absolute', left: 0, right: 0 },
});
