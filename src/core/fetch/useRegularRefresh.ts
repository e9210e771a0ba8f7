import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { quietly } from './quietly';
import { useLatest } from './useLatest';

const PAUSE = 30_000;

/**
 * Asks for new figures every 30 s or so while the page is in front. A browser's timers go on in a hidden tab, where
 * nobody sees what they bring.
 */
export function useRegularRefresh(refresh: () => void, isOn = true, pause = PAUSE): void {
  const isRunning = useIsFocused() && isOn;
  const run = useLatest(() => quietly(refresh));

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => AppState.currentState !== 'background' && run(), pause);
    return () => clearInterval(timer);
  }, [isRunning, pause, run]);
}
