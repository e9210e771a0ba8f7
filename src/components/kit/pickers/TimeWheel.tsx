import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ColumnPicker } from './ColumnPicker';
import { unitLabels } from './DateTimePicker';
import { dateFields } from './dateFields';
import type { WheelHandle } from './Wheel';

interface TimeOfDay {
  hours: number;
  minutes: number;
}

export interface TimeWheelHandle {
  /** Ends a turn at once and gives the time that is then in the middle. */
  stop: () => TimeOfDay;
}

interface TimeWheelProps extends TimeOfDay {
  ref?: Ref<TimeWheelHandle>;
  onChange: (time: TimeOfDay) => void;
  /** Which time it is, for screen readers. */
  label?: string;
  itemHeight?: number;
  itemNumber?: number;
}

const [hourField, minuteField] = dateFields('HH:mm');

/** An hour and a minute wheel that stand in a page, without a sheet. */
export function TimeWheel({ ref, hours, minutes, onChange, label, itemHeight = 40, itemNumber = 5 }: TimeWheelProps) {
  const { t } = useI18nFormat();
  const size = { itemHeight, itemNumber };
  const hourWheel = useRef<WheelHandle>(null);
  const minuteWheel = useRef<WheelHandle>(null);
  /** Kept beside the properties because both wheels may come to rest before the next drawing. */
  const time = useRef<TimeOfDay>({ hours, minutes });
  useLayoutEffect(() => {
    time.current = { hours, minutes };
  });
  const change = (part: Partial<TimeOfDay>) => {
    time.current = { ...time.current, ...part };
    onChange(time.current);
  };

  useImperativeHandle(ref, () => ({
    stop: () => {
      hourWheel.current?.stop();
      minuteWheel.current?.stop();
      return time.current;
    },
  }));

  return (
    <View role="group" aria-label={label} style={styles.wheels}>
      <ColumnPicker
        {...size}
        ref={hourWheel}
        label={t(unitLabels.hour)}
        defaultColumn={hourField.texts}
        defaultIndex={hours}
        onChange={({ value }) => change({ hours: value.index })}
      />
      <ColumnPicker
        {...size}
        ref={minuteWheel}
        label={t(unitLabels.minute)}
        defaultColumn={minuteField.texts}
        defaultIndex={minutes}
        onChange={({ value }) => change({ minutes: value.index })}
      />
    </View>
  );
}

const styles = myStyleSheet.create({ wheels: { flexDirection: 'row' } });
