import { PendingPage } from '../PendingPage';
import type { RouteNode } from '../routes/routeNode';
import { allPages } from './allPages';
import type { Page } from './PageTable';

/** The component of a page. Only test builds have those for developers. */
export const pageOf = ({ name }: RouteNode): Page => allPages[name]?.() ?? PendingPage;
