import { type StyleProp, Text, type TextStyle } from 'react-native';
import { PressArea } from './PressArea';

interface TouchTextProps {
  text: string;
  color?: string;
  size?: number;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  onPress?: () => void;
}

export function TouchText({ text, color, size, textStyle, activeOpacity, onPress }: TouchTextProps) {
  return (
    <PressArea onPress={() => onPress?.()} activeOpacity={activeOpacity} hitSlop={12}>
      <Text style={[{ color, fontSize: size }, textStyle]}>{text}</Text>
    </PressArea>
  );
}
