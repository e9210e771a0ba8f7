import { type Ref, useImperativeHandle, useRef } from 'react';
import { Text, View } from 'react-native';
import { TimeWheel, type TimeWheelHandle } from '@/components/kit/pickers/TimeWheel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { Period } from '@/device/capabilities/timeOverlap';
import { formaTime } from '@/device/capabilities/timeWords';
import { ink } from '@/theme/ink';

export interface TimeRangeHandle {
  /** Ends all turns at once and gives what the wheels then show. */
  stop: () => Period;
}

interface TimeRangePickerProps {
  ref?: Ref<TimeRangeHandle>;
  /** As "HH:mm". */
  value: Period;
  /** Gets the time that was turned. */
  onChange: (change: Partial<Period>) => void;
}

const times = [
  { name: 'startTime', title: 'directConnection.quickSetting.startTime' },
  { name: 'endTime', title: 'directConnection.quickSetting.endTime' },
] as const;

/** Two times of the day on wheels, side by side. */
export function TimeRangePicker({ ref, value, onChange }: TimeRangePickerProps) {
  const { t } = useI18nFormat();
  const wheels = { startTime: useRef<TimeWheelHandle>(null), endTime: useRef<TimeWheelHandle>(null) };
  useImperativeHandle(ref, () => ({
    stop: () => ({
      startTime: textOf(wheels.startTime.current!.stop()),
      endTime: textOf(wheels.endTime.current!.stop()),
    }),
  }));

  return (
    <View style={styles.range}>
      {times.map(({ name, title }) => {
        const [hours, minutes] = value[name].split(':').map((part) => Number(part) || 0);
        return (
          <View key={name} style={styles.time}>
            <Text style={styles.title}>{t(title)}</Text>
            <TimeWheel
              ref={wheels[name]}
              label={t(title)}
              hours={hours}
              minutes={minutes}
              onChange={(time) => onChange({ [name]: textOf(time) })}
            />
          </View>
        );
      })}
    </View>
  );
}

const textOf = ({ hours, minutes }: { hours: number; minutes: number }) => formaTime({ time1: hours, time2: minutes });

const styles = myStyleSheet.create({
  range: { flexDirection: 'row', gap: 24 },
  time: { flex: 1, gap: 8 },
  title: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
