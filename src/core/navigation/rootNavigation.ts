import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { closeAlerts } from '@/platform/alert';
import { closeLayers } from '@/platform/layers';
import type { RouteName, RouteParams } from './RouteParams';

/** The one navigation reference of the process, attached to the container by the root. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export type Given<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Goes to a route from anywhere; does nothing while there is no container yet. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Given<Name>): void {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params);
}

/** Opens a route over the page in front, also when that is of the same route. */
export function pushPage<Name extends RouteName>(name: Name, ...[params]: Given<Name>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name as string, params));
}

/** Puts a route in the place of the page in front, which one does not come back to. */
export function replacePage<Name extends RouteName>(name: Name, ...[params]: Given<Name>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name as string, params));
}

type Routes = NavigationState['routes'];

/**
 * Replaces everything by one route, layers and alerts included; its nested params choose the page in its tabs. Alerts stay
 * where pages stay above it.
 */
export function resetTo(name: string, params?: object, above: Routes = []): void {
  if (!navigationRef.isReady()) return;
  closeLayers();
  if (!above.length) closeAlerts();
  // Untold, tabs that have a page of this name would only reset themselves.
  const target = navigationRef.getRootState()?.key;
  const routes = [{ name, params }, ...above] as PartialState<NavigationState>['routes'];
  navigationRef.dispatch({ ...CommonActions.reset({ index: above.length, routes }), target });
}

/** The way to a device, and the session with it: everything above them belongs to it. */
const devicePages = ['directConnection/login', '/directConnection/BarcodeConnectWay', 'directConnection'];

/** The pages of somebody who works at a device without the cloud; otherwise none. */
export function pagesAtDevice(): Routes {
  const { routes = [] } = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  const first = routes.findIndex(({ name }) => devicePages.includes(name));
  return first < 0 ? [] : routes.slice(first);
}

/** Shows the first page of another session in place of all before. Whoever works at a device finds it on leaving that. */
export const openSession = (name: string, params?: object): void => resetTo(name, params, pagesAtDevice());

export const currentRouteName = (): string => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';

function onRouteChange(listener: () => void) {
  const stops = (['ready', 'state'] as const).map((event) => navigationRef.addListener(event, listener));
  return () => {
    for (const stop of stops) stop();
  };
}

export const useRouteName = (): string => useSyncExternalStore(onRouteChange, currentRouteName);
