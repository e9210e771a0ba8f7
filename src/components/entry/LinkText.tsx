/*
 * Renders a pressable text with the role of a link, in the accent's link colour, optionally
 * underlined or followed by an arrow.
 */
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface LinkTextProps {
  text: string;
  onPress: () => void;
  /**
   * The arrow is hidden from screen readers, which hear the text alone.
   */
  hasArrow?: boolean;
  isUnderlined?: boolean;
}

/** A small text that leads elsewhere, with room for a finger. */
export function LinkText({ text, onPress, hasArrow = false, isUnderlined = false }: LinkTextProps) {
  const { linkColor } = useAccent();
  return (
    <PressArea role="link" onPress={onPress} style={styles.link}>
      <Text style={[styles.text, { color: linkColor }, isUnderlined && styles.underlined]}>{text}</Text>
      {hasArrow && (
        <View aria-hidden>
          <CustomIcon name="icon_app_arrow-right_16" size={12} color={linkColor} />
        </View>
      )}
    </PressArea>
  );
}

/**
 * Both the link and its text may shrink, so a long text wraps inside a narrow line instead of
 * pushing the arrow or its neighbours out. The 44 keeps small letters easy to hit.
 */
const styles = myStyleSheet.create({
  link: { flexShrink: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
  underlined: { textDecorationLine: 'underline' },
});
