import { Dimensions, StyleSheet } from 'react-native';

/** The window's size when the program started. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

/** The thinnest line that the screen draws. */
export const hairline: number = StyleSheet.hairlineWidth;
