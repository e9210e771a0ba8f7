/*
 * Joins the tables of visits into one list and works out for each page the stack entry that opens
 * it. A page may lie inside tabs or a drawer, so wayTo searches the route tree below each root in
 * ScreenNodes and wraps the page in one navigation step per level. The first root that holds the
 * page wins.
 */
import type { RouteNode } from '../../src/navigation/routes/routeNode';
import { ScreenNodes } from '../../src/navigation/routes/routeTable';
import { directVisits } from './direct';
import { distributorVisits } from './distributor';
import { intelligentVisits } from './intelligent';
import { loginVisits } from './login';
import { maintenanceVisits } from './maintenance';
import { messageVisits } from './message';
import { organisationVisits } from './organisation';
import { ownerVisits } from './owner';
import { parametersVisits } from './parameters';
import { settingsVisits } from './settings';
import { startVisits } from './start';
import { stationVisits } from './station';
import { utilityVisits } from './utility';
import type { ChosenDevice, Visitor } from './VisitsOf';
import { v1AccountVisits } from './v1/account';
import { v1ChecksVisits } from './v1/checks';
import { v1ControllerVisits } from './v1/controller';
import { v1DevicesVisits } from './v1/devices';
import { v1EntryVisits } from './v1/entry';
import { v1FleetVisits } from './v1/fleet';
import { v1MonitorVisits } from './v1/monitor';
import { v1SettingsVisits } from './v1/settings';
import { v1StationsVisits } from './v1/stations';
import { v1WarningsVisits } from './v1/warnings';
import { v1WizardVisits } from './v1/wizard';

/**
 * Where two tables had the same page name, the later spread would win without notice.
 */
const visits: Record<string, { as?: Visitor; device?: ChosenDevice; params?: object }> = {
  ...startVisits,
  ...distributorVisits,
  ...ownerVisits,
  ...loginVisits,
  ...settingsVisits,
  ...organisationVisits,
  ...utilityVisits,
  ...stationVisits,
  ...messageVisits,
  ...directVisits,
  ...parametersVisits,
  ...intelligentVisits,
  ...maintenanceVisits,
  ...v1AccountVisits,
  ...v1WizardVisits,
  ...v1ControllerVisits,
  ...v1WarningsVisits,
  ...v1StationsVisits,
  ...v1MonitorVisits,
  ...v1EntryVisits,
  ...v1SettingsVisits,
  ...v1ChecksVisits,
  ...v1DevicesVisits,
  ...v1FleetVisits,
};

interface Route {
  name: string;
  params?: object;
}

/** The way to a page from this route down, through its tabs. */
function wayTo(page: Route, { name, type, children = [] }: RouteNode): Route | undefined {
  if (name === page.name) return page;
  for (const child of children) {
    const inner = wayTo(page, child);
    if (!inner) continue;
    const tab = { screen: inner.name, params: inner.params };
    // With page b below a, the result is a with screen b and b's params inside. If a is a drawer,
    // one more layer comes between them: a opens the screen named a, and that one opens b.
    return { name, params: type === 'drawer' ? { screen: name, params: tab } : tab };
  }
  // Tells the caller to go on with the next sibling or root.
  return undefined;
}

/** Every finished page: who opens it, and the entry of the stack that shows it. */
export const allVisits = Object.entries(visits).map(([name, { as = 'owner', device, params }]) => ({
  name,
  as,
  device,
  route: ScreenNodes.map((node) => wayTo({ name, params }, node)).find(Boolean)!,
}));
