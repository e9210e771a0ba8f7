import dayjs from 'dayjs';
import { useState } from 'react';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { dismiss } from '@/platform/keyboard';
import { CalendarDatePicker } from './CalendarDatePicker';
import type { FieldProps } from './formFieldOption';
import { ValueRow } from './ValueRow';
import { WheelDateTimePicker } from './WheelDateTimePicker';

interface DateTimeFieldProps extends FieldProps {
  type?: 'date' | 'time';
}

/** A date, stored as "YYYY-MM-DD", or a time such as "08:30". */
export function DateTimeField({
  type = 'date',
  detailType,
  value,
  formatTime = type === 'time' ? 'HH:mm' : 'YYYY-MM-DD',
  valueFormat,
  minDate,
  onChange,
  ...row
}: DateTimeFieldProps) {
  /** When the picker was opened: an empty field starts at this time. */
  const [openedAt, setOpenedAt] = useState<dayjs.Dayjs>();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    dismiss();
    setOpenedAt(dayjs());
    setIsOpen(true);
  };
  const picker = {
    visible: isOpen,
    confirm: ({ value: parts }: { value: string[] }) => onChange?.(parts.join(type === 'date' ? '-' : ':')),
    onBackdropPress: () => setIsOpen(false),
  };

  return (
    <>
      <ValueRow
        {...row}
        text={value && valueFormat ? dayjs(value).format(valueFormat) : (value ?? '')}
        icon={<CustomIcon name="icon_app_calendar_20" size={20} />}
        isActive={isOpen}
        onPress={open}
      />
      {detailType === 'specificTime' ? (
        <WheelDateTimePicker
          {...picker}
          format={formatTime}
          defaultTime={value || openedAt?.format(type === 'time' ? 'HH:mm:ss' : 'YYYY-MM-DD HH:mm:ss')}
        />
      ) : (
        <CalendarDatePicker {...picker} format={formatTime} defaultTime={value} minDate={minDate} />
      )}
    </>
  );
}
