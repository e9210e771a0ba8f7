import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PressArea } from '../kit/PressArea';
import { CalendarDatePicker } from './CalendarDatePicker';

interface DateFieldProps {
  /** "YYYY-MM-DD". */
  value?: string;
  /** The latest date that can be chosen, unless `maxDate` tells another; today when missing. */
  defaultDate?: string;
  /** How the user writes dates. */
  format?: string;
  label?: string;
  placeholder?: string;
  minDate?: string;
  maxDate?: string;
  /** In place of label, date and icon. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Gets "YYYY-MM-DD", whatever the format. */
  onChange?: (date: string) => void;
}

/** A row outside forms that chooses one date. */
export function DateField({
  value,
  defaultDate,
  format = 'YYYY-MM-DD',
  label,
  placeholder,
  minDate,
  maxDate = dayjs(defaultDate).format('YYYY-MM-DD'),
  children,
  style,
  onChange,
}: DateFieldProps) {
  const { t } = useI18nFormat();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <PressArea onPress={() => setIsOpen(true)} style={[styles.row, style]}>
        {children ?? (
          <>
            <Text style={styles.label}>{label ?? t('inverter.searchTime')}</Text>
            <Text style={[styles.date, !value && styles.placeholder]}>
              {value ? dayjs(value).format(format) : (placeholder ?? t('base.pleaseSelect'))}
            </Text>
            <CustomIcon name="icon_app_calendar_20" size={20} />
          </>
        )}
      </PressArea>
      <CalendarDatePicker
        visible={isOpen}
        format={format}
        defaultTime={value}
        minDate={minDate}
        maxDate={maxDate}
        confirm={(picked) => onChange?.(picked.value.join('-'))}
        onBackdropPress={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 14, lineHeight: 20, color: ink.strong },
  date: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'right' },
  placeholder: { color: ink.weak },
});
