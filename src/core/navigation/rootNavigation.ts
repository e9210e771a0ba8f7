import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/** The one navigation reference of the process, attached to the container by the root. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Target = string | { name: string; key?: string; params?: object };

/** Goes to a route from anywhere; does nothing while there is no container yet. */
export function navigate(target: Target, params?: object): void {
  if (!navigationRef.isReady()) return;
  if (typeof target === 'string') navigationRef.navigate(target, params);
  else navigationRef.navigate({ ...target, params: params ?? target.params } as never);
}

/** Replaces everything by one route; its nested params choose the page in its tabs. */
export function resetTo(name: string, params?: object): void {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name, params }] });
}

export const currentRouteName = (): string => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';

function onRouteChange(listener: () => void) {
  const stops = (['ready', 'state'] as const).map((event) => navigationRef.addListener(event, listener));
  return () => {
    for (const stop of stops) stop();
  };
}

export const useRouteName = (): string => useSyncExternalStore(onRouteChange, currentRouteName);
