import { useEffect, useEffectEvent } from 'react';
import { on } from '@/platform/eventBus';

/** Reads the device in session anew once a lost connection stands again. */
export function useReloadAfterLoss(reload: () => unknown): void {
  const reloadNow = useEffectEvent(reload);
  useEffect(() => on('reconnect', () => void reloadNow()), []);
}
