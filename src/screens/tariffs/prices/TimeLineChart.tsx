import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { APP } from '@/components/charts/APP';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { clockText } from '../shared/priceThresholdRules';
import { DaySwitch } from './DaySwitch';
import { NoPricesPicture } from './EmptyPictures';
import { FullScreenModal } from './FullScreenModal';
import { IntelligentModeMenu } from './IntelligentModeMenu';
import { ModeDurationStrip } from './ModeDurationStrip';
import { PriceBadge } from './PriceBadge';
import { priceCurveOption } from './priceCurveOption';
import { startOf } from './startOf';
import { timeLabels } from './timeLabels';
import { type PriceDay, usePriceDay } from './usePriceDay';
import { useRunStrategy } from './useRunStrategy';

/** The prices of today or tomorrow, and what the inverter makes of them. */
export default function TimeLineChart() {
  const { t } = useI18nFormat();
  const { sn, isDynamic = false } = usePageParams('/screens/paramsController/dynamicTime');
  const paddingBottom = useSafeBottomHeight();
  const prices = usePriceDay(sn);
  const strategy = useRunStrategy(sn);
  const [open, setOpen] = useState<'menu' | 'fullScreen'>();
  const close = () => setOpen(undefined);
  const { value: day, unit } = prices;

  useHeader({
    right: <HeaderButton icon="icon_app_manage_24" label={t('setting.more')} onPress={() => setOpen('menu')} />,
  });

  const noPrices = (
    <Empty text={t('noPriceData')}>
      <NoPricesPicture />
    </Empty>
  );

  return (
    <>
      <RefreshView onRefresh={prices.reload}>
        <View style={styles.page}>
          <DaySwitch prices={prices} style={styles.days} />
          <Card contentStyle={styles.chartCard}>
            <View style={styles.head}>
              <View style={styles.badges}>
                <PriceBadge kind="highest" price={day?.maxPrice} unit={unit} />
                <PriceBadge kind="lowest" price={day?.minPrice} unit={unit} />
              </View>
              <CustomIcon
                name="icon_app_fullScreen_24"
                size={20}
                color={appTheme.buttonColor}
                aria-label={t('base.fullScreen')}
                onPress={() => setOpen('fullScreen')}
              />
            </View>
            <View style={styles.chart}>
              <StateView of={prices} empty={noPrices}>
                {(value) => <Curve day={value} unit={unit} />}
              </StateView>
            </View>
          </Card>
          {day && <ModeDurationStrip points={day.points} timeCell={day.timeCell} />}
          {prices.state === 'empty' && (
            <Text style={styles.note}>
              <Text style={styles.star}>* </Text>
              {t('noPriceData.tips')}
            </Text>
          )}
        </View>
      </RefreshView>
      {!isDynamic && strategy.state !== 'runs' && (
        <Button
          title={t('AIMode.run')}
          loading={strategy.state === 'starts'}
          onPress={strategy.run}
          containerStyle={[styles.foot, { paddingBottom }]}
        />
      )}
      <IntelligentModeMenu visible={open === 'menu'} onClose={close} />
      {open === 'fullScreen' && <FullScreenModal prices={prices} onClose={close} />}
      {strategy.sheet}
    </>
  );
}

const HEIGHT = 300;
const grid = { left: 15, right: 15, top: 20, bottom: 30, outerBoundsMode: 'none' };

/** In words, since when which price applies. */
const pricesInWords = ({ points, timeCell }: PriceDay, unit: string) =>
  points
    .filter(({ standardPrice }, i) => standardPrice !== points[i - 1]?.standardPrice)
    .map((point) => `${clockText(startOf(point, timeCell))} ${quantityText(point.standardPrice, unit)}`)
    .join(', ');

function Curve({ day, unit }: { day: PriceDay; unit: string }) {
  const { t, i18n } = useI18nFormat();
  const [width, setWidth] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record holds the names of the modes
  const option = useMemo(() => {
    if (!width) return null;
    const labels = timeLabels(day);
    const cells = labels.length - 1;
    const curve = priceCurveOption(day, { labels, cellWidth: (width - grid.left - grid.right) / cells });
    return {
      ...curve,
      grid,
      xAxis: { ...curve.xAxis, axisLabel: { ...curve.xAxis.axisLabel, interval: cells } },
      yAxis: { ...curve.yAxis, max: 'dataMax', show: false },
    };
  }, [day, width, i18n.language]);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <APP
        option={option}
        title={`${t('standardPrice')}: ${pricesInWords(day, unit)}`}
        height={HEIGHT}
        isTouchable={false}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  days: { marginBottom: 16 },
  chartCard: { paddingHorizontal: 0, paddingBottom: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  chart: { minHeight: HEIGHT, justifyContent: 'center' },
  note: { fontSize: 12, lineHeight: 18, color: ink.normal },
  star: { color: ink.error },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
