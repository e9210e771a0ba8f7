import { memo, type ReactNode, useMemo } from 'react';
import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { LoadProblem } from '@/components/kit/LoadProblem';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { ChartSeries } from './ChartSeries';
import { chartOption } from './chartOption';
import { chartStyles } from './chartStyles';
import { palette } from './palette';
import { scaled } from './scaled';
import { WebViewChart } from './WebViewChart';

export interface ChartCardProps {
  chartData?: readonly ChartSeries[];
  xAxisData?: readonly string[];
  axisInterval?: number;
  startAxisName?: string;
  endAxisName?: string;
  showStartAxis?: boolean;
  showEndAxis?: boolean;
  color?: readonly string[];
  chartHeight?: number;
  loading?: boolean;
  /** The latest loading failed. A chart from before stays. */
  hasFailed?: boolean;
  onRetry?: () => void;
  before?: ReactNode;
  after?: ReactNode;
  /** The chart alone, without a card and a loading sign. */
  pure?: boolean;
  id?: string;
}

const noSeries: readonly ChartSeries[] = [];
const noLabels: readonly string[] = [];

/** The one chart of all history pages: series over the labels of an x axis, against one or two units. */
export const ChartCard = memo(function ChartCard({ before, after, pure = false, ...props }: ChartCardProps) {
  if (pure) return <ChartArea {...props} />;
  return (
    <Card containerStyle={chartStyles['chart-view']}>
      {props.loading && <LoadingAnimation loadStyle={styles.loading} style={chartStyles['chart-view__loading']} />}
      {before}
      <ChartArea {...props} />
      {after}
    </Card>
  );
});

function ChartArea({
  chartData = noSeries,
  xAxisData = noLabels,
  axisInterval = 0,
  startAxisName = '',
  endAxisName = '',
  showStartAxis = true,
  showEndAxis = true,
  color = palette,
  chartHeight = scaled(200),
  loading = false,
  hasFailed = false,
  onRetry,
  id,
}: Omit<ChartCardProps, 'before' | 'after' | 'pure'>) {
  const { t, i18n } = useI18nFormat();
  const hasChart = xAxisData.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record holds numbers as the language writes them
  const option = useMemo(
    () =>
      hasChart
        ? chartOption({
            series: chartData,
            labels: xAxisData,
            labelInterval: axisInterval,
            axes: [
              { name: startAxisName, isShown: showStartAxis },
              { name: endAxisName, isShown: showEndAxis },
            ],
            palette: color,
            grid: { top: 50, right: showEndAxis ? 40 : 10, bottom: 20, left: showStartAxis ? 40 : 0 },
            leastInView: chartData.length > 12 ? 2 : undefined,
          })
        : null,
    [
      hasChart,
      chartData,
      xAxisData,
      axisInterval,
      startAxisName,
      endAxisName,
      showStartAxis,
      showEndAxis,
      color,
      i18n.language,
    ],
  );
  const isEmpty = !hasChart && !hasFailed && !loading;

  return (
    <>
      {hasFailed && hasChart && (
        <View style={styles.problem}>
          <LoadProblem onRetry={onRetry} />
        </View>
      )}
      <View style={[chartStyles['chart-view__container'], { height: chartHeight }]}>
        <WebViewChart option={option} chartHeight={chartHeight} id={id} />
        {!hasChart && (
          <View style={styles.note}>
            {hasFailed && <LoadProblem onRetry={onRetry} />}
            {isEmpty && <Text style={styles.text}>{t('noData')}</Text>}
          </View>
        )}
      </View>
    </>
  );
}

const styles = myStyleSheet.create({
  loading: { width: 30, height: 30 },
  note: { ...myStyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
  problem: { marginBottom: 12 },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
