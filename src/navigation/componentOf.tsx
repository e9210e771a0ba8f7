import { getAfterStart } from './fetchAfterStart';
import type { Page, PageTable } from './pages/PageTable';
import { startPages } from './pages/start';
import type { RouteNode } from './routes/routeNode';

const components = new Map<string, Page>();

/** The component that the stack shows for a route. It stays the same one, or an open page would begin anew. */
export function componentOf(node: RouteNode): Page {
  let component = components.get(node.name);
  if (!component) {
    component =
      (startPages as PageTable)[node.name]?.() ?? getAfterStart()?.stackComponentOf(node) ?? onceFetched(node);
    components.set(node.name, component);
  }
  return component;
}

function onceFetched(node: RouteNode): Page {
  const { PageOnceFetched } = require('./PageOnceFetched') as typeof import('./PageOnceFetched');
  return (props) => <PageOnceFetched node={node} {...props} />;
}
