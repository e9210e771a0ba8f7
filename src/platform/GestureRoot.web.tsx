/** Browsers need no root around what takes gestures, and start quicker without its library. */
export { View as GestureRoot } from 'react-native';
