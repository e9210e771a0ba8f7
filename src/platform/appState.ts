import { AppState } from 'react-native';

/** Calls the listener each time the user comes back to the app, until the returned function is called. */
export function onReturn(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
