import { PendingPage } from './PendingPage';
import type { Page, RouteNode } from './routes/routeNode';

const pending = () => PendingPage;

/** How a navigator fetches the page of a node. */
export const pageOf = ({ getComponent }: RouteNode): (() => Page) => getComponent ?? pending;
