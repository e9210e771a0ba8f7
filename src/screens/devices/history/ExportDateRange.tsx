import dayjs from 'dayjs';
import { Text, View } from 'react-native';
import { DateField } from '@/components/forms/DateField';
import { useDatePattern } from '@/components/history/useDatePattern';
import { NextArrow } from '@/components/kit/rowParts';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

const DATE = 'YYYY-MM-DD';
/** The last day may be so many days after the first. */
const LONGEST = 7;

interface ExportDateRangeProps {
  /** At the station, where it may be tomorrow already. */
  today: string;
  /** First and last day, "YYYY-MM-DD" or empty. */
  value: readonly [start: string, end: string];
  onChange: (range: [start: string, end: string]) => void;
}

/** The days of an export. */
export function ExportDateRange({ today, value: [start, end], onChange }: ExportDateRangeProps) {
  const { t } = useI18nFormat();
  const format = useDatePattern();
  const shown = (date: string) => date && dayjs(date).format(format);

  return (
    <>
      <DateField
        value={start}
        format={format}
        maxDate={[today, dayjs().format(DATE)].sort()[1]}
        style={styles.row}
        onChange={(date) => onChange([date, ''])}
      >
        <DateRow label={t('starttime')} date={shown(start)} />
      </DateField>
      <DateField
        value={end || start}
        format={format}
        minDate={start}
        maxDate={dayjs(start).add(LONGEST, 'day').format(DATE)}
        style={[styles.row, styles.second]}
        onChange={(date) => onChange([start, date])}
      >
        <DateRow label={t('endtime')} date={shown(end)} />
      </DateField>
    </>
  );
}

const DateRow = ({ label, date }: { label: string; date: string }) => (
  <>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.date, !date && styles.missing]}>{date || label}</Text>
    </View>
    <NextArrow />
  </>
);

const styles = myStyleSheet.create({
  row: { height: 69 },
  second: { borderTopWidth: 1, borderColor: ink.line },
  texts: { flex: 1, gap: 4 },
  label: { fontSize: 12, lineHeight: 18, color: ink.normal },
  date: { fontSize: 14, lineHeight: 20, color: ink.strong },
  missing: { color: ink.weak },
});
