/** Finds routes without a page, and pages that no route shows. */
import { allPages } from '../src/navigation/pages/allPages';
import { startPages } from '../src/navigation/pages/start';
import type { RouteNode } from '../src/navigation/routes/routeNode';
import { ScreenNodes } from '../src/navigation/routes/routeTable';

/** Routes with tabs show the pages of these. */
const pagesOf = ({ name, children }: RouteNode): string[] => children?.flatMap(pagesOf) ?? [name];

const routes = new Set(ScreenNodes.flatMap(pagesOf));
const pages = new Set(Object.keys({ ...startPages, ...allPages }));
const wrong = [
  ...[...routes].filter((name) => !pages.has(name)).map((name) => `${name} needs its page in src/navigation/pages`),
  ...[...pages].filter((name) => !routes.has(name)).map((name) => `${name} needs its title in src/navigation/routes`),
];

if (wrong.length) {
  console.error(wrong.join('\n'));
  process.exit(1);
}
console.log(`${routes.size} routes have their page.`);
