import { memo } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import type { RevenueCardData } from '@/api/stationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { TouchView } from '@/components/kit/TouchView';
import type { CardState } from '@/components/state/CardState';
import { FigureCard } from '@/components/stations/FigureCard';
import { numberFormatter } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { RevenuePicture } from '../pictures/RevenuePicture';
import { Money } from './Money';
import { revenuePeriods } from './revenuePeriods';

export interface RevenueCardProps extends CardState {
  revenueData?: Partial<RevenueCardData> | null;
  stationId?: string;
  /** Today, where the station stands. */
  stationDate?: string | null;
  /** Of the station's one inverter with a battery. */
  sn?: string;
}

const tiles = [
  { period: 'today', value: 'todayProfile', label: 'AIMode.todayProfit' },
  { period: 'yesterday', value: 'yesterdayProfile', label: 'AIMode.revenueYesterday' },
  { period: 'total', value: 'totalProfile', label: 'AIMode.totalRevenue' },
] as const;

/** A sum of n characters fits into a tile when n times its font size is no more than this part of the window's width. */
const TILE_SHARE = 0.31;

/** What a station earned today, yesterday and in all; each tile leads to its details. */
export const RevenueCard = memo(function RevenueCard({
  revenueData,
  stationId,
  stationDate,
  sn,
  state,
  onRetry,
}: RevenueCardProps) {
  const { t } = useI18nFormat();
  const { width } = useWindowDimensions();
  const sums = tiles.map(({ value }) => ({ value: revenueData?.[value], unit: revenueData?.[`${value}Unit`] }));
  const longest = Math.max(...sums.map((sum) => numberFormatter(sum).length + (sum.unit?.length ?? 0)));
  const fontSize = Math.min(18, Math.floor((width * TILE_SHARE) / longest));
  return (
    <FigureCard state={state} onRetry={onRetry}>
      <View style={styles.row}>
        {tiles.map(({ period, label }, place) => {
          const sum = sums[place];
          const lines = t(label).split('{{newline}}');
          return (
            <TouchView
              key={period}
              aria-label={`${lines.join(' ')}: ${numberFormatter(sum)} ${sum.unit ?? ''}`}
              onPress={() => navigate('RevenueDetail', { ...revenuePeriods(stationDate)[period], stationId, sn })}
              contentStyle={styles.tile}
            >
              <View style={styles.picture}>
                <RevenuePicture period={period} />
              </View>
              <Money {...sum} fontSize={fontSize} />
              {lines.map((line, i) => (
                <View key={line} style={styles.line}>
                  <Text maxFontSizeMultiplier={1.3} style={styles.label}>
                    {line}
                  </Text>
                  {i === lines.length - 1 && (
                    <CustomIcon name="icon_app_arrow-circle-right_16" size={12} color={ink.weak} />
                  )}
                </View>
              ))}
            </TouchView>
          );
        })}
      </View>
    </FigureCard>
  );
});

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    paddingTop: 16,
    paddingHorizontal: 8,
    paddingBottom: 32,
    borderWidth: 1,
    borderColor: `${ink.line}80`,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: -8, bottom: -33, pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: ink.weak },
});
