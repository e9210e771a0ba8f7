import { Text, View } from 'react-native';
import type { Figure } from '@/api/types';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface PriceItemProps {
  label: string;
  value?: Figure;
  decimals: number;
  unit: string;
}

/** One price of the chosen time, with its name. */
export const PriceItem = ({ label, value, decimals, unit }: PriceItemProps) => (
  <View style={styles.item}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Text numberOfLines={1} style={styles.value}>
      <NumberFormatter value={typeof value === 'number' ? value.toFixed(decimals) : value} />
      <Text style={styles.unit}>{`\u00A0${unit}`}</Text>
    </Text>
  </View>
);

const styles = myStyleSheet.create({
  item: { flex: 1 },
  label: { fontSize: 12, lineHeight: 18, color: ink.strong },
  value: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', fontVariant: ['tabular-nums'], color: ink.strong },
  unit: { fontSize: 10, fontWeight: 'normal', color: ink.normal },
});
