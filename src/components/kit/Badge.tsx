import { Text } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** A short word or code in a thin frame. */
export const Badge = ({ text }: { text: string }) => <Text style={styles.badge}>{text}</Text>;

const styles = myStyleSheet.create({
  badge: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ink.weak,
    fontSize: 12,
    lineHeight: 16,
    color: ink.normal,
  },
});
