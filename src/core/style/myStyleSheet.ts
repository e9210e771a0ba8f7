import { Platform, StyleSheet } from 'react-native';
import { uprightWidth } from '@/platform/windowSize';
import { scaleSizes } from './scaleSizes';

const factor = Platform.OS === 'android' ? uprightWidth / 375 : 1;

/** Style sheets for layouts drawn 375 wide; Android phones of other widths keep the proportions. */
export const myStyleSheet = {
  create: <T extends StyleSheet.NamedStyles<T>>(styles: T & StyleSheet.NamedStyles<T>): T =>
    StyleSheet.create(factor === 1 ? styles : scaleSizes(styles, factor)) as T,
  absoluteFillObject: { position: 'absolute', left: 0, top: 0, right: 0, bottom: 0 } as const,
  hairlineWidth: StyleSheet.hairlineWidth,
};
