import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface ValueBoxProps {
  value: string;
  placeholder: string;
  onPress: () => void;
}

/** A value of a filter that a press lets choose. */
export const ValueBox = ({ value, placeholder, onPress }: ValueBoxProps) => (
  <PressArea aria-label={`${placeholder} ${value}`} onPress={onPress} style={styles.box}>
    <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
  </PressArea>
);

const styles = myStyleSheet.create({
  box: {
    flex: 1,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: ink.line,
  },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontColor1 },
  placeholder: { color: appTheme.fontSecondary },
});
