// biome-ignore-all lint/suspicious/noArrayIndexKey: a device may send a label twice, and cells have no state
import { Text, View } from 'react-native';
import { quantityText } from '@/core/format/formatHelpers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { CurrentValue } from '@/device/settings/settingTypes';
import { ink } from '@/theme/ink';

interface PhaseTableProps {
  /** Above the labels. */
  corner?: string;
  /** Above the columns, such as "L1". */
  heads: readonly string[];
  rows: readonly { label: string; values: readonly CurrentValue[] }[];
}

/** Larger figures would break off within their columns. */
const MOST_GROWN = 1.2;

/** The unit may stand on a line of its own. */
const breakable = (caption: string | null) => String(caption ?? '').replace('(', '\u200B(');

/** Values by phase or by input; stands in a card. */
export function PhaseTable({ corner = '', heads, rows }: PhaseTableProps) {
  // Beside names such as "PV1", words above the columns get the room.
  const labelWidth = [corner, ...rows.map(({ label }) => label)].every((caption) => breakable(caption).length <= 4)
    ? styles.narrow
    : styles.label;
  return (
    <>
      <View style={styles.row}>
        <Text style={[labelWidth, styles.head]}>{breakable(corner)}</Text>
        {heads.map((head, column) => (
          <Text key={column} style={[styles.cell, styles.head]}>
            {breakable(head)}
          </Text>
        ))}
      </View>
      {rows.map(({ label, values }, place) => (
        <View key={place} style={[styles.row, styles.line]}>
          <Text maxFontSizeMultiplier={MOST_GROWN} style={[labelWidth, styles.labelText]}>
            {breakable(label)}
          </Text>
          {heads.map((_head, column) => (
            <Text key={column} maxFontSizeMultiplier={MOST_GROWN} style={styles.cell}>
              {quantityText(values[column])}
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
    gap: 6,
    minHeight: 44,
    paddingVertical: 8,
  },
  line: { borderTopWidth: 1, borderColor: ink.line },
  // However long its words are, the columns stay beneath their heads.
  label: { flex: 2.3, minWidth: 0 },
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
