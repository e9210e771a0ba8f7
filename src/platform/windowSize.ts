import { Dimensions, StyleSheet } from 'react-native';

/** The window's size when the program started. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
const screen = Dimensions.get('screen');
/** The width of an upright window, also where a large phone or tablet has started the program on its side. */
export const uprightWidth: number = Math.min(windowWidth, screen.width, screen.height);

/** The thinnest line that the screen draws. */
export const hairline: number = StyleSheet.hairlineWidth;
