import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { FieldSuffix } from './formFieldOption';

interface FieldEnd {
  /** Stands in for the suffix while nothing is filled in. */
  placeholder?: string;
  suffix?: FieldSuffix;
  suffixStyle?: StyleProp<TextStyle>;
  isFocused?: boolean;
}

const isForFocus = (suffix: FieldSuffix): suffix is { focusShow: boolean; content: ReactNode } =>
  typeof suffix === 'object' && !!suffix && !isValidElement(suffix) && 'focusShow' in suffix;

/** What stands at the right end of a field: placeholder, unit or icon. */
export function fieldEnd({ placeholder, suffix, suffixStyle, isFocused = false }: FieldEnd): ReactNode {
  if (placeholder) return <Text style={styles.text}>{placeholder}</Text>;
  if (typeof suffix === 'string') return <Text style={[styles.text, suffixStyle]}>{suffix}</Text>;
  if (isForFocus(suffix)) return !suffix.focusShow || isFocused ? suffix.content : null;
  return suffix;
}

const styles = myStyleSheet.create({
  text: { flexShrink: 1, fontSize: 14, lineHeight: 24, color: ink.weak },
});
