import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { unitLabels } from '../kit/pickers/DateTimePicker';
import { type DateUnit, dateFields } from '../kit/pickers/dateFields';
import { WheelPanel } from '../kit/pickers/WheelPanel';
import { withinLimits } from '../kit/pickers/withinLimits';
import { BottomDrawer } from './BottomDrawer';

interface DateWheelsProps {
  /** The user's way to write dates, such as "DD.MM.YYYY", "MM.YYYY" or "YYYY": it orders the wheels. */
  format?: string;
  /** "YYYY-MM-DD" as the limits; today when missing or empty. */
  defaultTime?: string;
  minDate?: string;
  maxDate?: string;
  confirmText?: string;
  cancelText?: string;
  /** Gets year, month and day in this order, whatever the format. */
  confirm?: (picked: { value: string[] }) => void;
  cancel?: () => void;
  /** Called after every way out: the owner hides the picker. */
  onBackdropPress?: () => void;
}

interface CalendarDatePickerProps extends DateWheelsProps {
  visible: boolean;
  /** Stands under a chart that fills the turned screen. */
  fullScreen?: boolean;
}

/** A date, with its wheels in the order in which the user writes dates. */
export const CalendarDatePicker = ({ visible, fullScreen, ...wheels }: CalendarDatePickerProps) => (
  <BottomDrawer visible={visible} fullScreen={fullScreen} onBackdropPress={wheels.onBackdropPress}>
    <DateWheels {...wheels} itemHeight={fullScreen ? 40 : 48} />
  </BottomDrawer>
);

const letters: Partial<Record<DateUnit, string>> = { year: 'Y', month: 'M', day: 'D' };

/** Made anew at each opening of the drawer, so that it always starts at the default date. */
function DateWheels({
  format = 'YYYY-MM-DD',
  defaultTime,
  minDate = '2000-01-01',
  maxDate,
  confirmText,
  cancelText,
  confirm,
  cancel,
  onBackdropPress,
  itemHeight,
}: DateWheelsProps & { itemHeight: number }) {
  const { t } = useI18nFormat();
  const fields = useMemo(() => dateFields(format), [format]);
  const [wanted, setWanted] = useState(() => {
    const start = defaultTime || dayjs().format('YYYY-MM-DD');
    return fields.map(({ read }) => read(start));
  });

  const { columns, picked } = withinLimits(fields, wanted, { minDate, maxDate });
  const placeOf = (column: number) => format.indexOf(letters[fields[column].unit]!);
  const order = fields.map((_, column) => column).sort((a, b) => placeOf(a) - placeOf(b));

  return (
    <WheelPanel
      columns={order.map((column) => ({ texts: columns[column], label: t(unitLabels[fields[column].unit]) }))}
      rows={order.map((column) => columns[column].indexOf(picked[column]))}
      onTurn={(wheel, row) =>
        setWanted(picked.map((text, column) => (column === order[wheel] ? columns[column][row] : text)))
      }
      onConfirm={(rows) => {
        const shown = fields.map((_, column) => columns[column][rows[order.indexOf(column)]]);
        confirm?.({ value: withinLimits(fields, shown, { minDate, maxDate }).picked });
        onBackdropPress?.();
      }}
      onCancel={() => {
        cancel?.();
        onBackdropPress?.();
      }}
      confirmText={confirmText ?? t('base.okTxt')}
      cancelText={cancelText ?? t('base.cancelTxt')}
      itemHeight={itemHeight}
    />
  );
}
