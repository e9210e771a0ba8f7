import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onReturn } from '@/platform/appState';
import { useLatest } from './useLatest';

/** Asks again when the user comes back to the app and finds the page in front. */
export function useReturnRefresh(refresh: () => void): void {
  const isFocused = useIsFocused();
  const run = useLatest(refresh);
  useEffect(() => (isFocused ? onReturn(run) : undefined), [isFocused, run]);
}
