import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash picture until `hide`. To be called while the first modules load; a browser has no splash. */
export function hold(): void {
  preventAutoHideAsync().catch(() => {});
}

export function hide(): void {
  hideAsync().catch(() => {});
}
