import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onReturn } from '@/platform/appState';

/** Asks again when the user comes back to the app and finds the page in front. */
export function useReturnRefresh(refresh: () => void): void {
  const isFocused = useIsFocused();
  const run = useEffectEvent(refresh);
  useEffect(() => (isFocused ? onReturn(() => run()) : undefined), [isFocused]);
}
