import { Text } from 'react-native';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** A state in a word, on a ground of its colour. */
export const StatusChip = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.chip, { color, backgroundColor: getColorWithOpacity(color, 0.15) }]}>{text}</Text>
);

const styles = myStyleSheet.create({
  chip: {
    flexShrink: 0,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 16,
    overflow: 'hidden',
  },
});
