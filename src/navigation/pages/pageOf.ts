import { PendingPage } from '../PendingPage';
import type { RouteNode } from '../routes/routeNode';
import { distributorPages } from './distributor';
import { loginPages } from './login';
import { ownerPages } from './owner';
import type { Page, PageTable } from './PageTable';
import { settingsPages } from './settings';
import { utilityPages } from './utility';

const pages: PageTable = { ...distributorPages, ...loginPages, ...ownerPages, ...settingsPages, ...utilityPages };

/** The component of a page; without one in the tables it is not built yet. */
export const pageOf = ({ name }: RouteNode): Page => pages[name]?.() ?? PendingPage;
