import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onServerChange } from './serverChanges';
import { useLatest } from './useLatest';

/** Asks again when something was sent of which the page in front may not know yet. */
export function useChangeRefresh(refresh: () => void, isOn = true): void {
  const isListening = useIsFocused() && isOn;
  const run = useLatest(refresh);
  useEffect(() => (isListening ? onServerChange(run) : undefined), [isListening, run]);
}
