import { directRoutes } from './direct';
import { distributorRoutes } from './distributor';
import { intelligentRoutes } from './intelligent';
import { loginRoutes } from './login';
import { maintenanceRoutes } from './maintenance';
import { messageRoutes } from './message';
import { organisationRoutes } from './organisation';
import { ownerRoutes } from './owner';
import { parametersRoutes } from './parameters';
import type { RouteNode } from './routeNode';
import { settingsRoutes } from './settings';
import { stationRoutes } from './station';
import { utilityRoutes } from './utility';
import { v1AccountRoutes } from './v1/account';
import { v1ControllerRoutes } from './v1/controller';
import { v1MonitorRoutes } from './v1/monitor';
import { v1StationsRoutes } from './v1/stations';
import { v1TabbarRoutes } from './v1/tabbar';

export const ScreenRoutes: RouteNode[] = [
  ...distributorRoutes,
  ...ownerRoutes,
  ...loginRoutes,
  ...settingsRoutes,
  ...organisationRoutes,
  ...utilityRoutes,
  ...stationRoutes,
  ...messageRoutes,
  ...directRoutes,
  ...parametersRoutes,
  ...intelligentRoutes,
  ...maintenanceRoutes,
];

export const screenRoutesV1: RouteNode[] = [
  ...v1AccountRoutes,
  ...v1ControllerRoutes,
  ...v1StationsRoutes,
  ...v1MonitorRoutes,
  ...v1TabbarRoutes,
];

/** Every entry of the stack, both interfaces. The tabs of an entry are its children. */
export const ScreenNodes: RouteNode[] = [...ScreenRoutes, ...screenRoutesV1];

export const findNode = (name: string): RouteNode | undefined => ScreenNodes.find((node) => node.name === name);
