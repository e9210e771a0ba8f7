import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import type { Page } from './pages/PageTable';
import { pageOf } from './pages/pageOf';
import type { RouteNode } from './routes/routeNode';
import { withAccentV1 } from './withAccentV1';

/** What the stack shows for a route that no session begins with. */
export const stackComponentOf = (node: RouteNode): Page =>
  isLegacyRoute(node.name) ? withAccentV1(plainComponentOf(node)) : plainComponentOf(node);

function plainComponentOf(node: RouteNode): Page {
  if (node.type === 'tab') return require('./tabs/BottomTab').BottomTab;
  if (node.type === 'drawer') return require('./drawer/DrawerNavigator').DrawerNavigator;
  return pageOf(node);
}

export const linkLostDialogs = (): Record<'TcpLinkLostDialog' | 'BleLinkLostDialog', Page> => ({
  TcpLinkLostDialog: require('@/screens/direct/linkLost/TcpLinkLostDialog').default,
  BleLinkLostDialog: require('@/screens/direct/linkLost/BleLinkLostDialog').default,
});
