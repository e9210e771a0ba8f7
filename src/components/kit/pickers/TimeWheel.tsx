import { View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ColumnPicker } from './ColumnPicker';
import { unitLabels } from './DateTimePicker';
import { dateFields } from './dateFields';

interface TimeOfDay {
  hours: number;
  minutes: number;
}

interface TimeWheelProps extends TimeOfDay {
  onChange: (time: TimeOfDay) => void;
  /** Which time it is, for screen readers. */
  label?: string;
  itemHeight?: number;
  itemNumber?: number;
}

const [hourField, minuteField] = dateFields('HH:mm');

/** An hour and a minute wheel that stand in a page, without a sheet. */
export function TimeWheel({ hours, minutes, onChange, label, itemHeight = 40, itemNumber = 5 }: TimeWheelProps) {
  const { t } = useI18nFormat();
  const size = { itemHeight, itemNumber };
  return (
    <View role="group" aria-label={label} style={styles.wheels}>
      <ColumnPicker
        {...size}
        label={t(unitLabels.hour)}
        defaultColumn={hourField.texts}
        defaultIndex={hours}
        onChange={({ value }) => onChange({ hours: value.index, minutes })}
      />
      <ColumnPicker
        {...size}
        label={t(unitLabels.minute)}
        defaultColumn={minuteField.texts}
        defaultIndex={minutes}
        onChange={({ value }) => onChange({ hours, minutes: value.index })}
      />
    </View>
  );
}

const styles = myStyleSheet.create({ wheels: { flexDirection: 'row' } });
