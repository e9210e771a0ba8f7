import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onReturn } from '@/platform/appState';

const PAUSE = 30_000;

/** Asks for new figures every 30 s or so while the page is in front, and at once when the user comes back to the app. */
export function useRegularRefresh(refresh: () => void, isOn = true, pause = PAUSE): void {
  const isRunning = useIsFocused() && isOn;
  const run = useEffectEvent(refresh);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => run(), pause);
    const stopListening = onReturn(() => run());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isRunning, pause]);
}
