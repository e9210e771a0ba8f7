import type { NavigationRoute, ParamListBase } from '@react-navigation/native';

export interface TabNavigation {
  // biome-ignore lint/suspicious/noExplicitAny: each kind of tabs names its events anew
  emit(event: any): any;
  navigate(name: string, params?: object): void;
}

/** A press on a tab: the page may refuse it; the tab in front has nowhere to go. */
export function tabPress(navigation: TabNavigation, route: NavigationRoute<ParamListBase, string>, isFocused: boolean) {
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
  if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
}
