import type { ReactNode } from 'react';
import { PixelRatio, Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

/** Room for two lines, however large the phone's text is. */
export const OPTION_HEIGHT = 52 * Math.max(1, PixelRatio.getFontScale());

interface OptionRowProps {
  text: string;
  isChosen: boolean;
  /** At the end, before the mark of the chosen one. */
  end?: ReactNode;
  onPress: () => void;
}

/** An entry of a long list from which one is chosen. */
export function OptionRow({ text, isChosen, end, onPress }: OptionRowProps) {
  const { buttonColor } = useAccent();
  return (
    <PressArea
      role="radio"
      shade="area"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && { backgroundColor: getColorWithOpacity(buttonColor, 0.1) }]}
    >
      <Text numberOfLines={2} style={[styles.text, isChosen && [styles.chosenText, { color: buttonColor }]]}>
        {text}
      </Text>
      {end}
      {isChosen && <ChosenMark />}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    height: OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingRight: 40,
    borderBottomWidth: 1,
    borderColor: appTheme.lineColor,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontPrimary },
  chosenText: { fontWeight: 'bold' },
});
