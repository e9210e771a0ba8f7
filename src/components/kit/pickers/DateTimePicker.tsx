import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import { type DateUnit, dateFields, readableFormat } from './dateFields';
import { handleData } from './handleData';
import { WheelSheet } from './WheelSheet';
import type { WheelLook } from './wheelLook';
import { type DateLimits, withinLimits } from './withinLimits';

interface DateTimePickerProps extends DateLimits {
  visible: boolean;
  /** Which wheels are shown, such as "YYYY-MM-DD" or "HH:mm". */
  format?: string;
  /** Opens the wheels; the present time when missing or empty. */
  defaultTime?: string;
  itemHeight?: number;
  itemNumber?: number;
  viewContainer?: StyleProp<ViewStyle>;
  cancelText?: string;
  confirmText?: string;
  /** Gets one text a wheel, from the largest unit to the smallest. */
  confirm?: (picked: { value: string[] }) => void;
  cancel?: () => void;
  /** Called after every way out: the page hides the sheet. */
  onBackdropPress?: () => void;
  look?: WheelLook;
}

export const unitLabels: Record<DateUnit, TextKey> = {
  year: 'past.year',
  month: 'past.month',
  day: 'past.day',
  hour: 'past.hour',
  minute: 'past.minute',
  second: 'past.second',
};

/** Wheels for a date, a time or both in a sheet. */
export function DateTimePicker({
  format = 'YYYY-MM-DD HH:mm:ss',
  defaultTime,
  minDate,
  maxDate,
  confirm,
  cancel,
  onBackdropPress,
  ...sheet
}: DateTimePickerProps) {
  const { t } = useI18nFormat();
  const [mountedAt] = useState(() => dayjs());
  const opening = useMemo(() => {
    const { columns, indexs } = handleData({
      format,
      defaultTime: defaultTime || mountedAt.format(readableFormat(format)),
    });
    return columns.map((column, i) => column[indexs[i]]);
  }, [format, defaultTime, mountedAt]);
  /** What the user has picked since the wheels were opened at these texts. */
  const [turned, setTurned] = useState({ opening, texts: opening });

  const fields = useMemo(() => dateFields(format), [format]);
  const fit = (texts: readonly string[]) => withinLimits(fields, texts, { minDate, maxDate });
  const presentOf = (state: typeof turned) => fit(state.opening === opening ? state.texts : opening);
  const { columns, picked } = presentOf(turned);

  const close = () => {
    setTurned({ opening, texts: opening });
    onBackdropPress?.();
  };

  return (
    <WheelSheet
      {...sheet}
      columns={columns.map((texts, i) => ({ texts, label: t(unitLabels[fields[i].unit]) }))}
      rows={columns.map((texts, i) => texts.indexOf(picked[i]))}
      onTurn={(column, row) =>
        // Two wheels may come to rest before the next drawing.
        setTurned((before) => {
          const texts = presentOf(before).picked.map((text, i) => (i === column ? columns[i][row] : text));
          return { opening, texts: fit(texts).picked };
        })
      }
      onConfirm={(rows) => {
        const texts = fit(rows.map((row, i) => columns[i][row])).picked;
        setTurned({ opening, texts });
        confirm?.({ value: texts });
        onBackdropPress?.();
      }}
      onCancel={() => {
        cancel?.();
        close();
      }}
      onBackdropPress={close}
    />
  );
}
