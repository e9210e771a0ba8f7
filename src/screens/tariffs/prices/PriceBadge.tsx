import { memo } from 'react';
import { Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { Figure } from '@/api/types';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface PriceBadgeProps {
  kind: 'highest' | 'lowest';
  price?: Figure;
  unit: string;
}

const kinds = {
  highest: { label: 'AIMode.highestPrice', color: ink.error, arrow: 'M10 14.5V6M6.5 9L10 5.5L13.5 9' },
  lowest: { label: 'AIMode.lowestPrice', color: ink.good, arrow: 'M10 5.5V14M6.5 11L10 14.5L13.5 11' },
} as const;

/** The highest or the lowest price of a day. */
export const PriceBadge = memo(function PriceBadge({ kind, price, unit }: PriceBadgeProps) {
  const { t } = useI18nFormat();
  const { label, color, arrow } = kinds[kind];
  return (
    <View style={styles.badge}>
      <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" role="img" aria-label={t(label)}>
        <Circle cx={10} cy={10} r={10} fill={color} />
        <Path d={arrow} stroke={ink.paper} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
      <Text numberOfLines={1} style={styles.price}>
        <NumberFormatter value={price} />
        <Text style={styles.unit}>{`\u00A0${unit}`}</Text>
      </Text>
    </View>
  );
});

const styles = myStyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  price: {
    flexShrink: 1,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: ink.strong,
  },
  unit: { fontSize: 10, fontWeight: 'normal', color: ink.normal },
});
