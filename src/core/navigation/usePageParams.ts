import { useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from './RouteParams';

/** Of a page that may be opened without params, each may be missing. */
export type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? Partial<NonNullable<RouteParams[Name]>>
  : RouteParams[Name];

/** What the page was opened with. Its route is named for the types of its params. */
export const usePageParams = <Name extends RouteName>(_name: Name): ParamsOf<Name> =>
  (useRoute().params ?? {}) as ParamsOf<Name>;
