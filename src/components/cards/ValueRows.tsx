import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface ValueRowsProps {
  rows: readonly { label: ReactNode; value: ReactNode }[];
}

/** Values with their names, line by line; stands in a card. A text is drawn as such, anything else as it is. */
export function ValueRows({ rows }: ValueRowsProps) {
  const isLarge = useIsLargeText();
  return rows.map(({ label, value }, index) => {
    const isLong = isLarge || (typeof value === 'string' && value.length > 20);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a label may be a drawing, and lines have no state
      <View key={index} style={[styles.row, index > 0 && styles.line, isLong && styles.wrapped]}>
        <View style={isLong ? styles.ownWidth : styles.label}>
          {isText(label) ? <Text style={styles.labelText}>{label}</Text> : label}
        </View>
        <View style={isLong ? styles.long : styles.value}>
          {isText(value) ? <Text style={styles.valueText}>{value}</Text> : value}
        </View>
      </View>
    );
  });
}

const isText = (node: ReactNode) => typeof node === 'string' || typeof node === 'number';

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 44,
    paddingVertical: 8,
  },
  line: { borderTopWidth: 1, borderColor: ink.line },
  // What does not fit beside its name stands beneath it.
  wrapped: { flexWrap: 'wrap', alignContent: 'center' },
  ownWidth: { flexGrow: 1, flexShrink: 1 },
  long: { flexShrink: 1, marginLeft: 'auto' },
  label: { flex: 1 },
  labelText: { fontSize: 14, lineHeight: 20, color: ink.normal },
  // A long value leaves its name a third of the line.
  value: { flexShrink: 0, maxWidth: '65%' },
  valueText: { fontSize: 14, lineHeight: 20, textAlign: 'right', fontVariant: ['tabular-nums'], color: ink.strong },
});
