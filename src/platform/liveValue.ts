import { useSyncExternalStore } from 'react';

/** A value that lives outside React and that components can follow with `useLiveValue`. */
export interface LiveValue<T> {
  get(): T;
  set(value: T): void;
  subscribe(listener: () => void): () => void;
}

export function liveValue<T>(value: T): LiveValue<T> {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export function useLiveValue<T>({ subscribe, get }: LiveValue<T>): T {
  return useSyncExternalStore(subscribe, get, get);
}
