/*
 * Offers one date box, or two that limit each other. The chosen days stay with the page: each pick
 * is reported as a new value, and the limits follow when it comes back.
 */
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { DateBox } from './DateBox';

interface SingleDateInputProps {
  value?: string;
  placeholder?: string;
  onChange: (date: string) => void;
}

/** One day up to today. */
export function SingleDateInput({ value, placeholder, onChange }: SingleDateInputProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.row}>
      <DateBox value={value} placeholder={placeholder ?? t('starttime')} onChange={onChange} />
    </View>
  );
}

interface DateRangeInputProps {
  /** First and last day; the first is empty while only the last has been chosen. */
  value?: readonly string[];
  placeholder?: readonly [string, string];
  seperator?: string;
  /**
   * Gets one entry while only the first day is chosen, otherwise two.
   */
  onChange: (range: string[]) => void;
}

/** A first and a last day up to today, neither beyond the other. */
export function DateRangeInput({ value = [], placeholder, seperator, onChange }: DateRangeInputProps) {
  const { t } = useI18nFormat();
  // Missing days become '', which the boxes take as no lower limit and as today for the upper one.
  // Picking the first day keeps what follows it, so [] becomes [date]; picking the last day first
  // gives ['', date], which keeps it in second place.
  const [first = '', last = ''] = value;
  return (
    <View style={styles.row}>
      <DateBox
        value={first}
        placeholder={placeholder?.[0] ?? t('starttime')}
        maxDate={last}
        onChange={(date) => onChange([date, ...value.slice(1)])}
      />
      <Text style={styles.separator}>{seperator ?? t('toText')}</Text>
      <DateBox
        value={last}
        placeholder={placeholder?.[1] ?? t('endtime')}
        minDate={first}
        onChange={(date) => onChange([first, date])}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  separator: { marginHorizontal: 12, fontSize: 14, color: appTheme.fontSecondary },
});
