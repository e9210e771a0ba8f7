import { CommonActions, type NavigationState, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AnswersV1 } from './params/v1/AnswersV1';
import type { RouteName } from './RouteParams';
import { type Given, navigate, navigationRef } from './rootNavigation';

type StateRoute = NavigationState['routes'][number];

/** The page that is seen of a route: in a route of tabs, the one in front. */
function innermost(route: StateRoute): StateRoute {
  const { state } = route;
  return state ? innermost(state.routes[state.index ?? 0] as StateRoute) : route;
}

/** Hands params to the page that the one in front covers. */
export function tellOpener(params: object): void {
  const { routes = [], index = 0 } = navigationRef.getRootState() ?? {};
  const opener = routes[index - 1];
  if (opener) navigationRef.dispatch({ ...CommonActions.setParams(params), source: innermost(opener).key });
}

/** Closes the page in front and hands params to the page that it covered. */
export function answerOpener(params: object): void {
  tellOpener(params);
  navigationRef.goBack();
}

/** Returns to a page that is open, lays the answer over its params and closes what lies above. Without a name it does nothing. */
export function returnTo(name: string | undefined, answer?: object): void {
  if (name && navigationRef.isReady()) navigationRef.navigate(name, answer, { merge: true });
}

/** Takes an answer that another page handed over under this name, once. */
export function useAnswer<T>(name: string, take: (answer: T) => void): void {
  const navigation = useNavigation();
  const params = useRoute().params as Record<string, T> | undefined;
  const answer = params?.[name];
  const takeIt = useEffectEvent(take);

  useEffect(() => {
    if (answer === undefined) return;
    navigation.setParams({ [name]: undefined } as never);
    takeIt(answer);
  }, [answer, name, navigation]);
}

const waiting = new Map<string, { settle(result: unknown): void; present: unknown }>();
let lastTicket = 0;

/** A page whose answer is told in the table of answers. */
type Answering = keyof AnswersV1;

/**
 * Opens a page and waits for what it gives; undefined when it is closed without a result. `present` is what is chosen
 * now, where that has no place among the params, which end up in many places.
 */
export function openForResult<Name extends Answering>(
  name: Name,
  ...params: Given<Name>
): Promise<AnswersV1[Name] | undefined>;
export function openForResult<T>(name: RouteName, params?: object, present?: unknown): Promise<T | undefined>;
export function openForResult<T>(name: RouteName, params?: object, present?: unknown): Promise<T | undefined> {
  const ticket = String(++lastTicket);
  return new Promise<T | undefined>((resolve) => {
    waiting.set(ticket, { settle: resolve as (result: unknown) => void, present });
    const given: object = { ...params, ticket };
    navigate(name, given);
  });
}

const useTicket = () => ((useRoute().params ?? {}) as { ticket?: string }).ticket ?? '';

/** For a page opened by `openForResult`: the present choice that it was handed beside its params. */
export function usePresentChoice<T>(): T | undefined {
  const ticket = useTicket();
  return useState(() => waiting.get(ticket)?.present as T | undefined)[0];
}

/** For a page opened by `openForResult`: gives the result and closes the page. */
export function useResult<Name extends Answering>(name: Name): (result: AnswersV1[Name]) => void;
export function useResult<T>(): (result: T) => void;
export function useResult<T>(_name?: Answering): (result: T) => void {
  const navigation = useNavigation();
  const ticket = useTicket();
  const settle = useCallback(
    (result?: T) => {
      waiting.get(ticket)?.settle(result);
      waiting.delete(ticket);
    },
    [ticket],
  );
  useEffect(() => () => settle(), [settle]);

  const isGiven = useRef(false);
  return useCallback(
    (result) => {
      // A second tap must not close the page beneath as well.
      if (isGiven.current) return;
      isGiven.current = true;
      settle(result);
      navigation.goBack();
    },
    [settle, navigation],
  );
}
