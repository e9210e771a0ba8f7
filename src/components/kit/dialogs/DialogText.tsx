import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface DialogTextProps {
  children?: ReactNode;
  color: string;
  style?: StyleProp<TextStyle>;
}

/** The text of a dialog. */
export const DialogText = ({ children, color, style }: DialogTextProps) => (
  <Text style={[styles.text, { color }, style]}>{children}</Text>
);

const styles = myStyleSheet.create({ text: { fontSize: 14, lineHeight: 20, textAlign: 'center' } });
