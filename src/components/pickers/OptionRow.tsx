import type { ReactNode } from 'react';
import { PixelRatio, Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

/** So many letters fit into two lines on a phone, and so many into three small ones. */
const TWO_LINES = 56;
const THREE_LINES = 84;

/** Chinese signs take the room of two letters. */
const lettersIn = (text: string) => text.replace(/[\u2E80-\uFFEF]/g, '  ').length;

/** Whether the row of a text is `OPTION_HEIGHT` high. Longer texts get the room that they need. */
export const hasUsualHeight = (text: string): boolean => lettersIn(text) <= THREE_LINES;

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
  const isUsual = hasUsualHeight(text);
  return (
    <PressArea
      role="radio"
      shade="area"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.row,
        isUsual ? styles.usual : styles.high,
        !!end && styles.ended,
        isChosen && { backgroundColor: getColorWithOpacity(buttonColor, 0.1) },
      ]}
    >
      <Text
        numberOfLines={isUsual ? (isLong ? 3 : 2) : undefined}
        style={[styles.text, isLong && styles.longText, isChosen && [styles.chosenText, { color: buttonColor }]]}
      >
        {text}
      </Text>
      {end || (isChosen && <ChosenMark />)}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingRight: 40,
    borderBottomWidth: 1,
    borderColor: appTheme.lineColor,
  },
  // Room for two lines, or three small ones, however large the phone's text is.
  usual: { height: 52 * Math.max(1, PixelRatio.getFontScale()) },
  high: { paddingVertical: 8 },
  ended: { paddingRight: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontPrimary },
  longText: { fontSize: 12, lineHeight: 16 },
  chosenText: { fontWeight: 'bold' },
});

/** A list scrolls to the chosen row by it. */
export const OPTION_HEIGHT: number = styles.usual.height;
