import type { TextKey } from '@/i18n/dictionary';
import type { RouteOptions } from './routeNode';

/** The options of a page as a navigator takes them: its title in words. */
export function translated({ tabIcons, title, ...options }: RouteOptions, t: (key: TextKey) => string) {
  return { ...options, title: title ? t(title) : '' };
}
