import { Platform } from 'react-native';

/** A keyboard with digits, both separators and a minus. */
export const numberKeyboard = Platform.select({
  ios: 'numbers-and-punctuation',
  web: 'decimal-pad',
  default: 'numeric',
} as const);
