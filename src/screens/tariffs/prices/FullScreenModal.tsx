import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { APP } from '@/components/charts/APP';
import { Empty } from '@/components/kit/Empty';
import { TurnedScreen } from '@/components/kit/TurnedScreen';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getPriceSourceSetting } from '../shared/PriceSource';
import { clockText, generateTimeRangeMap } from '../shared/priceThresholdRules';
import { DaySwitch } from './DaySwitch';
import { NoPricesPicture } from './EmptyPictures';
import { ModeChip } from './ModeChip';
import { PriceBadge } from './PriceBadge';
import { PriceItem } from './PriceItem';
import { placeOfTime } from './placeOfTime';
import { priceCurveOption } from './priceCurveOption';
import { startOf } from './startOf';
import type { PriceDay, PricesInView } from './usePriceDay';

interface FullScreenModalProps {
  prices: PricesInView;
  onClose: () => void;
}

const minutesNow = () => dayjs().hour() * 60 + dayjs().minute();

/** A day's prices along the long side of the phone, where a touch tells what applies at a time. */
export function FullScreenModal({ prices, onClose }: FullScreenModalProps) {
  const { t } = useI18nFormat();
  const { isToday, showToday, value: day, unit } = prices;
  const [touched, setTouched] = useState<number>();
  const selected = day && (touched ?? placeOfTime(day.points, day.timeCell, minutesNow()));
  const point = selected === undefined ? undefined : day?.points[selected];
  const time = day && point && generateTimeRangeMap(day.timeCell)[startOf(point, day.timeCell) / day.timeCell];
  const { source, countryId } = day?.setting ?? {};
  const decimals = getPriceSourceSetting({ source, countryId, key: 'priceDecimal' });

  const changeDay = (isNowToday: boolean) => {
    setTouched(undefined);
    showToday(isNowToday);
  };
  const noPrices = (
    <Empty text={t('noPriceData')}>
      <NoPricesPicture />
    </Empty>
  );

  return (
    <TurnedScreen
      onClose={onClose}
      head={
        <>
          <DaySwitch prices={{ isToday, showToday: changeDay }} style={styles.days} />
          <Text style={styles.time}>{time}</Text>
          <View style={styles.badges}>
            <PriceBadge kind="highest" price={day?.maxPrice} unit={unit} />
            <PriceBadge kind="lowest" price={day?.minPrice} unit={unit} />
          </View>
        </>
      }
    >
      {(room) => (
        <View style={[styles.body, room]}>
          <View role="status" accessibilityLiveRegion="polite" style={styles.prices}>
            <PriceItem label={t('standardPrice')} value={point?.standardPrice} decimals={decimals} unit={unit} />
            <PriceItem
              label={t('ActualExportPrice')}
              value={point?.actualExportPrice}
              decimals={decimals}
              unit={unit}
            />
            <PriceItem
              label={t('ActualImportPrice')}
              value={point?.actualImportPrice}
              decimals={decimals}
              unit={unit}
            />
          </View>
          <StateView of={prices} empty={noPrices} isCard>
            {(value) => (
              <>
                <Curve day={value} unit={unit} width={room.width} selected={selected} onSelect={setTouched} />
                <View style={styles.legend}>
                  {[...new Set(value.points.map(({ workMode }) => workMode))].map((workMode) => (
                    <ModeChip key={workMode} workMode={workMode} />
                  ))}
                </View>
              </>
            )}
          </StateView>
        </View>
      )}
    </TurnedScreen>
  );
}

interface CurveProps {
  day: PriceDay;
  unit: string;
  width: number;
  selected?: number;
  onSelect: (place: number) => void;
}

const grid = { left: 45, right: 15, top: 30, bottom: 20, outerBoundsMode: 'none' };

function Curve({ day, unit, width, selected, onSelect }: CurveProps) {
  const { t, i18n } = useI18nFormat();
  const { points, timeCell } = day;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record holds the names of the modes
  const option = useMemo(() => {
    const labels = [...points.map((point) => clockText(startOf(point, timeCell))), '24:00'];
    const cellWidth = (width - grid.left - grid.right) / points.length;
    const curve = priceCurveOption(day, { labels, cellWidth, selected });
    return {
      ...curve,
      grid,
      xAxis: { ...curve.xAxis, axisLabel: { ...curve.xAxis.axisLabel, alignMaxLabel: 'right' } },
      yAxis: {
        ...curve.yAxis,
        name: unit,
        nameTextStyle: { fontSize: 10, color: ink.normal },
        axisLabel: { formatter: { run: 'thousandth' }, color: ink.normal },
        splitLine: { show: false },
      },
      tooltip: {
        trigger: 'axis',
        formatter: { run: 'mode' },
        axisPointer: {
          // The shadow marks the other edge of the cell.
          lineStyle: { type: 'solid', width: 1, color: ink.chosen, shadowColor: ink.chosen, shadowOffsetX: cellWidth },
        },
      },
    };
  }, [day, unit, width, selected, i18n.language]);

  return (
    <View style={styles.chart}>
      <APP
        option={option}
        title={t('standardPrice')}
        height="100%"
        eventActions={{ showTip: ({ dataIndex }) => dataIndex < points.length && onSelect(dataIndex) }}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  days: { width: 208 },
  time: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 16 },
  body: { paddingHorizontal: 16 },
  prices: { flexDirection: 'row', gap: 16, paddingVertical: 8, borderTopWidth: 1, borderColor: ink.line },
  chart: { flex: 1 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, paddingVertical: 8 },
});
