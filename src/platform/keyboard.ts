import { Keyboard } from 'react-native';

export function onHide(listener: () => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidHide', () => listener());
  return () => subscription.remove();
}

export const dismiss = (): void => Keyboard.dismiss();
