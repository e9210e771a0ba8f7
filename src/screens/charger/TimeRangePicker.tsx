import { Text, View } from 'react-native';
import { TimeWheel } from '@/components/kit/pickers/TimeWheel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { formaTime } from '@/device/capabilities/timeWords';
import { ink } from '@/theme/ink';

interface TimeRangePickerProps {
  /** Start and end as "HH:mm". */
  value: readonly [start: string, end: string];
  onChange: (value: [start: string, end: string]) => void;
}

const titles = ['directConnection.quickSetting.startTime', 'directConnection.quickSetting.endTime'] as const;

/** Two times of the day on wheels, side by side. */
export function TimeRangePicker({ value, onChange }: TimeRangePickerProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.range}>
      {titles.map((title, place) => {
        const [hours, minutes] = value[place].split(':').map((part) => Number(part) || 0);
        return (
          <View key={title} style={styles.time}>
            <Text style={styles.title}>{t(title)}</Text>
            <TimeWheel
              label={t(title)}
              hours={hours}
              minutes={minutes}
              onChange={(time) => {
                const text = formaTime({ time1: time.hours, time2: time.minutes });
                onChange(place === 0 ? [text, value[1]] : [value[0], text]);
              }}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = myStyleSheet.create({
  range: { flexDirection: 'row', gap: 24 },
  time: { flex: 1, gap: 8 },
  title: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
