/*
 * Joins a word, a down arrow and a press area into one button, whose spoken name also says what
 * the word is about.
 */
import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/**
 * With the label "Language", the text "English" is announced as "Language: English", while an
 * empty text leaves just "Language", without a colon.
 */
interface ChipButtonProps {
  text: string;
  label: string;
  onPress: () => void;
}

/** A white word over the picture that opens a page to choose another. */
export const ChipButton = ({ text, label, onPress }: ChipButtonProps) => (
  <PressArea aria-label={text ? `${label}: ${text}` : label} onPress={onPress} style={styles.chip}>
    <Text style={styles.text}>{text}</Text>
    <CustomIcon name="icon_app_arrow-down_16" size={14} color={ink.paper} />
  </PressArea>
);

const styles = myStyleSheet.create({
  chip: { minWidth: 44, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, lineHeight: 20, color: ink.paper },
});
