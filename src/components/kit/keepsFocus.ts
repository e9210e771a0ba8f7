import { Platform } from 'react-native';

/** For what is pressed beside a field: in a browser the press would take its focus away before it counts. */
export const keepsFocus = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
