import { Keyboard } from 'react-native';

/** Tells the height of the keyboard each time it has come up, until the returned function is called. */
export function onShow(listener: (height: number) => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height));
  return () => subscription.remove();
}

export function onHide(listener: () => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidHide', () => listener());
  return () => subscription.remove();
}

export const dismiss = (): void => Keyboard.dismiss();
