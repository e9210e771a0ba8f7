import type { ReactNode } from 'react';
import { PixelRatio, Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

/** Room for two lines, or three small ones, however large the phone's text is. A list scrolls to the chosen row by it. */
export const OPTION_HEIGHT = 52 * Math.max(1, PixelRatio.getFontScale());

/** So many letters fit into two lines on a phone. */
const TWO_LINES = 56;

/** Chinese signs take the room of two letters. */
const lettersIn = (text: string) => text.replace(/[\u2E80-\uFFEF]/g, '  ').length;

interface OptionRowProps {
  text: string;
  isChosen: boolean;
  /** At the end, in place of the mark of the chosen one. */
  end?: ReactNode;
  onPress: () => void;
}

/** An entry of a long list from which one is chosen. */
export function OptionRow({ text, isChosen, end, onPress }: OptionRowProps) {
  const { buttonColor } = useAccent();
  const isLong = lettersIn(text) > TWO_LINES;
  return (
    <PressArea
      role="radio"
      shade="area"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.row,
        !!end && styles.ended,
        isChosen && { backgroundColor: getColorWithOpacity(buttonColor, 0.1) },
      ]}
    >
      <Text
        numberOfLines={isLong ? undefined : 2}
        style={[styles.text, isLong && styles.longText, isChosen && [styles.chosenText, { color: buttonColor }]]}
      >
        {text}
      </Text>
      {end}
      {isChosen && !end && <ChosenMark />}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    minHeight: OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingRight: 40,
    borderBottomWidth: 1,
    borderColor: appTheme.lineColor,
  },
  ended: { paddingRight: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontPrimary },
  longText: { fontSize: 12, lineHeight: 16 },
  chosenText: { fontWeight: 'bold' },
});
