/*
 * Shows one date in the user's pattern and opens a calendar to change it. The date goes in and out
 * in the stored form, and only the open state is kept here.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { CalendarDatePicker } from '@/components/forms/CalendarDatePicker';
import { formatDateString } from '@/core/format/dates';
import { userInfo } from '@/core/session/sessionGlobals';
import { ValueBox } from './ValueBox';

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
  // An empty pattern becomes undefined, so neither the text nor the calendar gets an empty one.
  // The calendar takes it with dashes: 'DD.MM.YYYY' goes in as 'DD-MM-YYYY'.
  const format = userInfo.dateType || undefined;
  // For display only; the calendar starts from the raw `value`.
  const shown = formatDateString(value, 'day', format);

  return (
    <>
      <ValueBox value={shown} placeholder={placeholder} onPress={() => setIsOpen(true)} />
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
