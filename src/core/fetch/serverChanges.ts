import { useRef, useSyncExternalStore } from 'react';
import { onReturn } from '@/platform/appState';
import { on } from '@/platform/eventBus';
import { liveValue } from '@/platform/liveValue';
import { subscribe } from '@/platform/network';

/** Counts the moments since which the server or a device may hold something else than pages were told. */
export const serverChanges = liveValue(0);

export const tellServerChange = (): void => serverChanges.set(serverChanges.get() + 1);

// Nobody knows what has changed while the user was away, or the device at hand.
onReturn(tellServerChange);
on('reconnect', tellServerChange);

/** Another number after each change. Whoever does not listen meanwhile gets it on listening again. */
export function useServerChanges(isListening: boolean): number {
  const heard = useRef(serverChanges.get());
  return useSyncExternalStore(serverChanges.subscribe, () => {
    if (isListening) heard.current = serverChanges.get();
    return heard.current;
  });
}

/** Calls the listener when the network is there again, until the returned function is called. */
export function onNetworkBack(listener: () => void): () => void {
  let isAway = false;
  return subscribe(({ isConnected }) => {
    if (isAway && isConnected) listener();
    isAway = !isConnected;
  });
}
