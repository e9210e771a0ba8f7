import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getStatusIcon, getStatusIconColor } from '../icons/alarmLevel';

interface NoticeRow {
  label: string;
  value?: string | null;
  color?: string;
  /** A long value goes on in further lines. */
  isWhole?: boolean;
}

interface NoticeLinesProps {
  /** Of an alarm: its sign stands before the title. */
  level?: string;
  title?: string;
  /** Stands at the end of the title. */
  sign?: ReactNode;
  /** Under the title, in at most two lines. */
  text?: string;
  rows?: readonly NoticeRow[];
  time?: string;
  /** Draws a line under the title. */
  hasLine?: boolean;
}

/** What happened, where and when; stands in a card. */
export function NoticeLines({ level, title, sign, text, rows = [], time, hasLine }: NoticeLinesProps) {
  const icon = getStatusIcon(level);
  const isLarge = useIsLargeText();
  // A sign before the title keeps the two in one line.
  const isWrapped = isLarge && !icon;
  return (
    <>
      <View style={[styles.head, isWrapped && styles.wrapped, hasLine && styles.line]}>
        {icon !== '' && <CustomIcon name={icon} size={18} color={getStatusIconColor(level)} />}
        <Text numberOfLines={2} style={[styles.title, isWrapped ? styles.ownWidth : styles.rest]}>
          {title}
        </Text>
        {sign}
      </View>
      {!!text && (
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
      )}
      {rows.map(({ label, value, color, isWhole }) => (
        <View key={label} style={[styles.row, isLarge && styles.wrapped]}>
          <Text style={styles.label}>{label}</Text>
          <Text
            numberOfLines={isWhole || isLarge ? undefined : 1}
            style={[styles.value, isLarge ? styles.ownWidth : styles.rest, color ? { color } : undefined]}
          >
            {value || '--'}
          </Text>
        </View>
      ))}
      {time !== undefined && <Text style={styles.time}>{time}</Text>}
    </>
  );
}

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  title: { minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  line: { paddingBottom: 12, borderBottomWidth: 1, borderColor: ink.line },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 4 },
  // What does not fit beside its name stands beneath it.
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  value: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'right' },
  rest: { flex: 1 },
  ownWidth: { flexGrow: 1, flexShrink: 1 },
  time: {
    marginTop: 8,
    fontSize: 12,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    color: ink.hint,
    textAlign: 'right',
  },
});
