/*
 * Draws a text inside a View of its own: style shapes the box, while color and size shape the
 * letters unless textStyle, which comes later, overrides them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface BlockTextProps {
  text?: ReactNode;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function BlockText({ text, color, size, style, textStyle }: BlockTextProps) {
  return (
    <View style={style}>
      <Text style={[{ color, fontSize: size }, textStyle]}>{text}</Text>
    </View>
  );
}
