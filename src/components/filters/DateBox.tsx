import dayjs from 'dayjs';
import { useState } from 'react';
import { Text } from 'react-native';
import { CalendarDatePicker } from '@/components/forms/CalendarDatePicker';
import { PressArea } from '@/components/kit/PressArea';
import { formatDateString } from '@/core/format/dates';
import { userInfo } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface DateBoxProps {
  /** "YYYY-MM-DD", or empty. */
  value?: string;
  placeholder: string;
  minDate?: string;
  /** Today when missing or empty. */
  maxDate?: string;
  onChange: (date: string) => void;
}

/** A date as the user writes dates, which a press changes. */
export function DateBox({ value = '', placeholder, minDate, maxDate, onChange }: DateBoxProps) {
  const [isOpen, setIsOpen] = useState(false);
  const format = userInfo.dateType || undefined;
  const shown = formatDateString(value, 'day', format);

  return (
    <>
      <PressArea aria-label={`${placeholder} ${shown}`} onPress={() => setIsOpen(true)} style={styles.box}>
        <Text numberOfLines={1} style={[styles.text, !shown && styles.placeholder]}>
          {shown || placeholder}
        </Text>
      </PressArea>
      <CalendarDatePicker
        visible={isOpen}
        format={format?.replaceAll('.', '-')}
        defaultTime={value}
        minDate={minDate || undefined}
        maxDate={maxDate || dayjs().format('YYYY-MM-DD')}
        confirm={(picked) => onChange(picked.value.join('-'))}
        onBackdropPress={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  box: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: ink.line,
  },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontColor1 },
  placeholder: { color: appTheme.fontSecondary },
});
