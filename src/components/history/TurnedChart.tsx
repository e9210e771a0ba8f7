import { type ReactNode, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import type { ToUMarkArea } from '@/components/charts/areasOnAxis';
import type { ChartCardProps } from '@/components/charts/ChartCard';
import { chartOption } from '@/components/charts/chartOption';
import { chartStyles } from '@/components/charts/chartStyles';
import { scaled } from '@/components/charts/scaled';
import { WebViewChart } from '@/components/charts/WebViewChart';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { LoadProblem } from '@/components/kit/LoadProblem';
import { Switch } from '@/components/kit/Switch';
import { TurnedScreen } from '@/components/kit/TurnedScreen';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ExportLink } from './ExportLink';
import { toUModeMap } from './timeHelpers';
import type { ChartRecord } from './toChartRecord';

interface TurnedChartProps
  extends Partial<ChartRecord>,
    Pick<ChartCardProps, 'color' | 'showStartAxis' | 'loading' | 'hasFailed' | 'onRetry'> {
  /** Stands above the chart, such as its date navigator. */
  before?: ReactNode;
  /** Offers to export; called after the view has closed. */
  onExportChange?: () => void;
  onClose: () => void;
}

const MODES = chartStyles.leftContent.width;
const none: never[] = [];

/** Every series draws the areas at a fifth of their strength: this makes one tint of them, however many series there are. */
const tinted = (areas: readonly ToUMarkArea[], seriesCount: number): ToUMarkArea[] => {
  const strength = (1 - 0.75 ** (1 / seriesCount)) / 0.2;
  return areas.map(([{ xAxis, itemStyle }, end]) => [
    { xAxis, itemStyle: { color: getColorWithOpacity(itemStyle?.color ?? ink.weak, strength) } },
    end,
  ]);
};

/** A chart that fills the screen, along the long side of the phone. */
export function TurnedChart({ before, onExportChange, onClose, ...view }: TurnedChartProps) {
  return (
    <TurnedScreen
      onClose={onClose}
      head={
        <>
          <View style={styles.before}>{before}</View>
          {onExportChange && (
            <ExportLink
              onPress={() => {
                onClose();
                onExportChange();
              }}
            />
          )}
        </>
      }
    >
      {(room) => <Content {...view} {...room} hasDates={!!before} />}
    </TurnedScreen>
  );
}

interface ContentProps extends Omit<TurnedChartProps, 'before' | 'onExportChange' | 'onClose'> {
  width: number;
  height: number;
  hasDates: boolean;
}

function Content({
  chartData = none,
  xAxisData = none,
  axisInterval,
  startAxisName = '',
  endAxisName = '',
  showStartAxis = true,
  showEndAxis = false,
  toUMarkAreaData = none,
  color,
  loading = false,
  hasFailed = false,
  onRetry,
  width,
  height,
  hasDates,
}: ContentProps) {
  const { t } = useI18nFormat();
  const [isPlanOn, setPlanOn] = useState(true);
  const hasPlan = toUMarkAreaData.length > 0;
  const areas = useMemo(
    () => (isPlanOn ? tinted(toUMarkAreaData, chartData.length) : none),
    [isPlanOn, toUMarkAreaData, chartData.length],
  );
  const hasModes = hasDates && areas.length > 0;
  const chartWidth = width - (hasModes ? MODES : 0);

  const option = useMemo(
    () =>
      chartOption({
        series: chartData,
        labels: xAxisData,
        labelInterval: axisInterval,
        axes: [
          { name: startAxisName, isShown: showStartAxis },
          { name: endAxisName, isShown: showEndAxis },
        ],
        palette: color,
        grid: { top: scaled(70), right: showEndAxis ? 75 : 40, bottom: scaled(45), left: showStartAxis ? 75 : 0 },
        legend: { top: scaled(15), left: 'center' },
        leastInView: 2,
        signText: 'afterUnit',
        areas,
      }),
    [chartData, xAxisData, axisInterval, startAxisName, endAxisName, showStartAxis, showEndAxis, color, areas],
  );

  return (
    <View style={styles.row}>
      {hasModes && (
        <View style={chartStyles.leftContent}>
          {Object.values(toUModeMap).map(({ text, backgroundColor }) => (
            <View key={text} style={styles.mode}>
              <View style={[chartStyles.toU_curColor, { backgroundColor }]} />
              <Text numberOfLines={1} style={[chartStyles.toU_curTxt, styles.text]}>
                {t(text)}
              </Text>
            </View>
          ))}
        </View>
      )}
      <View style={{ width: chartWidth, height }}>
        <View style={loading && chartStyles.previous}>
          <WebViewChart key={`${chartWidth} ${height}`} option={option} charWidth={chartWidth} chartHeight={height} />
        </View>
        {loading && <LoadingAnimation loadStyle={styles.loading} style={styles.note} />}
        {hasFailed && (
          <View style={styles.note}>
            <LoadProblem onRetry={onRetry} />
          </View>
        )}
      </View>
      {hasPlan && (
        <View style={styles.plan}>
          <Switch value={isPlanOn} aria-label={t('workModel.toU')} onSwitchChange={() => setPlanOn(!isPlanOn)} />
          <Text style={styles.text}>{t('workModel.toU')}</Text>
        </View>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  before: { flex: 1 },
  row: { flexDirection: 'row' },
  plan: { position: 'absolute', top: 10, left: 54, flexDirection: 'row', alignItems: 'center', gap: 6 },
  mode: { flexDirection: 'row', alignItems: 'center', height: 18, marginTop: 12 },
  text: { fontSize: 12, lineHeight: 18, color: ink.strong },
  note: { position: 'absolute', top: 50, left: 0, right: 0 },
  loading: { width: 30, height: 30 },
});
