// biome-ignore-all lint/suspicious/noArrayIndexKey: a device may send a label twice, and cells have no state
import { Text, View } from 'react-native';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { CurrentValue } from '@/device/settings/settingTypes';
import { ink } from '@/theme/ink';

interface PhaseTableProps {
  /** Above the columns, such as "L1". */
  heads: readonly string[];
  rows: readonly { label: string; values: readonly CurrentValue[] }[];
}

/** Values by phase or by input; stands in a card. */
export function PhaseTable({ heads, rows }: PhaseTableProps) {
  // Beside names such as "PV1", words above the columns get the room.
  const labelWidth = rows.every(({ label }) => label.length <= 4) ? styles.narrow : styles.label;
  return (
    <>
      <View style={styles.row}>
        <View style={labelWidth} />
        {heads.map((head, column) => (
          <Text key={column} style={[styles.cell, styles.head]}>
            {head.replace('(', '\u200B(')}
          </Text>
        ))}
      </View>
      {rows.map(({ label, values }, place) => (
        <View key={place} style={styles.row}>
          <Text style={[labelWidth, styles.labelText]}>{label}</Text>
          {heads.map((_head, column) => (
            <Text key={column} style={styles.cell}>
              <NumberFormatter value={values[column]} />
            </Text>
          ))}
        </View>
      ))}
    </>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  label: { flex: 2 },
  narrow: { flex: 0.5 },
  labelText: { fontSize: 14, lineHeight: 20, color: ink.normal },
  cell: {
    flex: 1,
    minWidth: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: ink.strong,
  },
  head: { fontSize: 12, lineHeight: 16, color: ink.weak },
});
