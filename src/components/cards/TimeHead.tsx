import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** The head of a log entry's card, which leads on to its details. */
export const TimeHead = ({ time }: { time: string }) => (
  <View style={styles.head}>
    <Text style={styles.time}>{time}</Text>
    <CustomIcon name="icon_app_arrow-right_16" size={16} color={ink.weak} />
  </View>
);

const styles = myStyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  time: { flex: 1, fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], color: ink.normal },
});
