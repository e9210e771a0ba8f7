import { PendingPage } from '../PendingPage';
import type { RouteNode } from '../routes/routeNode';
import { finishedPages } from './finishedPages';
import type { Page } from './PageTable';

/** The component of a page; without one in the tables it is not built yet. */
export const pageOf = ({ name }: RouteNode): Page => finishedPages[name]?.() ?? PendingPage;
