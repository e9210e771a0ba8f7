import { Text } from 'react-native';
import type { Figure } from '@/api/types';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface RevenueSumProps {
  value?: Figure;
  unit?: string;
  size: number;
}

export const RevenueSum = ({ value, unit, size }: RevenueSumProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.sum, { fontSize: size, lineHeight: size + 6 }]}>
    <NumberFormatter value={value} />
    <Text style={styles.unit}> {unit}</Text>
  </Text>
);

const styles = myStyleSheet.create({
  sum: { fontWeight: 'bold', fontVariant: ['tabular-nums'], color: ink.strong },
  unit: { fontSize: 12, fontWeight: 'normal', color: ink.normal },
});
