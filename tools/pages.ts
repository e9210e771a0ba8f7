/** Prints the routes that still show the placeholder page. */
import { finishedPages } from '../src/navigation/pages/finishedPages';
import type { PageTable } from '../src/navigation/pages/PageTable';
import { startPages } from '../src/navigation/pages/start';
import type { RouteNode } from '../src/navigation/routes/routeNode';
import { ScreenNodes } from '../src/navigation/routes/routeTable';

/** Routes with tabs show the pages of these. */
const pagesOf = ({ name, children }: RouteNode): string[] => children?.flatMap(pagesOf) ?? [name];

const routes = [...new Set(ScreenNodes.flatMap(pagesOf))];
const finished: PageTable = { ...startPages, ...finishedPages };
const pending = routes.filter((name) => !(name in finished));

for (const name of pending) console.log(name);
console.log(`${routes.length - pending.length} of ${routes.length} routes have a page.`);
