import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { spansOf } from '@/device/capabilities/timeOverlap';
import { endsOf, type ToUSlot } from '@/device/settings/timePlan';
import { converteWorkMode } from '@/device/settings/workModeParams';
import { ink } from '@/theme/ink';

const hours = ['00:00', '06:00', '12:00', '18:00', '23:59'];
const LAST_MINUTE = 24 * 60 - 1;

/** The slots of a plan on a bar for the day, over the general mode that fills the rest. */
export const DayBar = ({ slots }: { slots: readonly ToUSlot[] }) => (
  <View aria-hidden>
    <View style={[styles.bar, { backgroundColor: converteWorkMode(1025).color }]}>
      {slots.flatMap((slot) =>
        spansOf(...endsOf(slot)).map(([start, end]) => (
          <View
            key={`${slot.id} ${start}`}
            style={[
              styles.slot,
              {
                left: `${(100 * start) / LAST_MINUTE}%`,
                width: `${(100 * (end - start)) / LAST_MINUTE}%`,
                backgroundColor: converteWorkMode(slot.toUWorkMode).color ?? ink.disabled,
              },
            ]}
          />
        )),
      )}
    </View>
    <View style={styles.hours}>
      {hours.map((hour) => (
        <Text key={hour} style={styles.hour}>
          {hour}
        </Text>
      ))}
    </View>
  </View>
);

const styles = myStyleSheet.create({
  bar: { height: 24, borderRadius: 4, overflow: 'hidden' },
  slot: { position: 'absolute', top: 0, bottom: 0 },
  hours: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 },
  hour: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: ink.normal },
});
