import { useWindowDimensions } from 'react-native';

/** Whether the phone's text is set so large that what stands side by side needs lines of its own. */
export const useIsLargeText = (): boolean => useWindowDimensions().fontScale > 1.2;
