import { type StyleProp, Text, type TextStyle } from 'react-native';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface FigureProps {
  value: unknown;
  /** Follows the value in smaller letters. */
  unit?: string | null;
  style?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
}

/** A live figure: its digits are of equal width, so that it stands still while it changes. */
export const Figure = ({ value, unit, style, unitStyle }: FigureProps) => (
  <Text style={[styles.figure, style]}>
    <NumberFormatter value={value} />
    {unit ? <Text style={[styles.unit, unitStyle]}> {unit}</Text> : null}
  </Text>
);

const styles = myStyleSheet.create({
  figure: { fontSize: 16, lineHeight: 22, color: ink.strong, fontVariant: ['tabular-nums'] },
  unit: { fontSize: 12 },
});
