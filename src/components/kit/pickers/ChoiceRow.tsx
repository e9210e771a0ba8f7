import { type LayoutChangeEvent, Text } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getColorWithOpacity } from '../getColorWithOpacity';
import { PressArea } from '../PressArea';
import { ChosenMark } from '../rowParts';
import type { ChoiceLook } from './choiceLook';

interface ChoiceRowProps {
  text: string;
  description?: string;
  isMarked: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  minHeight?: number;
  look: ChoiceLook;
}

/** One of several entries of which a tap chooses one. */
export function ChoiceRow({ text, description, isMarked, onPress, onLayout, minHeight, look }: ChoiceRowProps) {
  const { markColor } = look;
  return (
    <PressArea
      role="radio"
      shade="area"
      aria-checked={isMarked}
      onPress={onPress}
      onLayout={onLayout}
      style={[
        styles.row,
        { minHeight, borderColor: look.lineColor },
        isMarked && { backgroundColor: getColorWithOpacity(markColor, 0.1) },
      ]}
    >
      <Text style={[styles.text, { color: isMarked ? markColor : look.textColor }]}>{text}</Text>
      {description && (
        <Text style={[styles.description, { color: isMarked ? markColor : look.descriptionColor }]}>{description}</Text>
      )}
      {isMarked && <ChosenMark color={markColor} />}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: { justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 40, borderBottomWidth: 1 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  description: { marginTop: 4, fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
