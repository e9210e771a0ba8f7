import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { quantityText } from '@/core/format/formatHelpers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { CardFoot } from './CardFoot';

interface RecordCardProps {
  title?: string;
  /** At the right end of the title, such as a state. */
  mark?: ReactNode;
  /** Without a value a line reads "--". What is copied from it can be selected. */
  rows: readonly { label: string; value: ReactNode; unit?: string; color?: string; isSelectable?: boolean }[];
  open?: () => void;
  /** What can be done with it: stands below the lines and has presses of its own. */
  children?: ReactNode;
}

/** A station, a device, an upgrade or a warning in a legacy list. */
export function RecordCard({ title, mark, rows, open, children }: RecordCardProps) {
  const isLarge = useIsLargeText();
  const facts = (
    <>
      {(title || mark) && (
        <View style={[styles.head, isLarge && styles.wrapped]}>
          <Text style={[styles.title, isLarge ? styles.ownWidth : styles.rest]}>{title}</Text>
          {mark}
        </View>
      )}
      {rows.map(({ label, value, ...others }) => (
        <View key={label} style={[styles.row, isLarge && styles.wrapped]}>
          <Text style={[styles.label, isLarge ? styles.ownWidth : styles.rest]}>{label}</Text>
          <Value {...others}>{value}</Value>
        </View>
      ))}
    </>
  );
  return (
    <Card contentStyle={styles.card}>
      {open ? (
        <PressArea shade="area" onPress={open} style={styles.facts}>
          {facts}
        </PressArea>
      ) : (
        <View style={styles.facts}>{facts}</View>
      )}
      {children && <CardFoot>{children}</CardFoot>}
    </Card>
  );
}

interface ValueProps {
  children: ReactNode;
  unit?: string;
  color?: string;
  isSelectable?: boolean;
}

function Value({ children, unit, color, isSelectable }: ValueProps) {
  const isLarge = useIsLargeText();
  const isUnknown = children === undefined || children === null || children === '';
  if (!isUnknown && typeof children === 'object') return children;
  return (
    <Text selectable={isSelectable} style={[styles.value, isLarge && styles.whole, color ? { color } : undefined]}>
      {isUnknown ? '--' : unit ? quantityText(children, unit) : children}
    </Text>
  );
}

const styles = myStyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  facts: { gap: 8, padding: themeV1.contentPadding },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  title: {
    minWidth: 0,
    fontSize: themeV1.mFontSize,
    lineHeight: 20,
    fontWeight: 'bold',
    color: themeV1.fontPrimary,
  },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  // What does not fit beside its name stands beneath it.
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  label: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
  rest: { flex: 1 },
  ownWidth: { flexGrow: 1, flexShrink: 1 },
  // A long value leaves its name a third of the line.
  value: {
    maxWidth: '65%',
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: themeV1.fontPrimary,
  },
  whole: { maxWidth: '100%', marginLeft: 'auto' },
});
