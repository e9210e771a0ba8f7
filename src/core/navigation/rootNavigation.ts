import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import type { RouteName, RouteParams } from './RouteParams';

/** The one navigation reference of the process, attached to the container by the root. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Given<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Goes to a route from anywhere; does nothing while there is no container yet. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Given<Name>): void {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params);
}

/** Puts a route in the place of the page in front, which one does not come back to. */
export function replacePage<Name extends RouteName>(name: Name, ...[params]: Given<Name>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name as string, params));
}

/** Replaces everything by one route; its nested params choose the page in its tabs. */
export function resetTo(name: string, params?: object): void {
  if (!navigationRef.isReady()) return;
  // Untold, tabs that have a page of this name would only reset themselves.
  const target = navigationRef.getRootState()?.key;
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name, params }] }), target });
}

export const currentRouteName = (): string => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';

function onRouteChange(listener: () => void) {
  const stops = (['ready', 'state'] as const).map((event) => navigationRef.addListener(event, listener));
  return () => {
    for (const stop of stops) stop();
  };
}

export const useRouteName = (): string => useSyncExternalStore(onRouteChange, currentRouteName);
