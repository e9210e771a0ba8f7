import { AppState } from 'react-native';

/**
 * Calls the listener each time the user comes back to the app, until the returned function is called. A glance at an
 * iPhone's notifications, which makes the app "inactive", does not count.
 */
export function onReturn(listener: () => void): () => void {
  let before = AppState.currentState;
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && before === 'background') listener();
    before = state;
  });
  return () => subscription.remove();
}
