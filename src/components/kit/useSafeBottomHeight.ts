import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room that footers keep free at the bottom of the screen. */
export const useSafeBottomHeight = (): number => useSafeAreaInsets().bottom + 20;
