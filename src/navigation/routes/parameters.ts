import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const parametersRoutes: RouteNode[] = [
  screen('/screens/paramsController/index', 'owner.paramsSetting'),
  screen('/screens/paramsController/paramsCategories', 'owner.paramsSetting'),
  screen('/screens/paramsController/paramsSubCategories', 'owner.paramsSetting'),
  screen('/screens/paramsController/pageList', 'owner.paramsSetting'),
  screen('/screens/paramsController/workModel', 'inverter.workMode'),
  screen('/screens/paramsController/systemStrategy', 'station.systemStrategy'),
  screen('/screens/paramsController/chargeManager/list', 'directConnection.quickSetting.chargeManager'),
  screen('/screens/paramsController/chargeManager/edit', 'directConnection.quickSetting.chargeManager'),
  screen('/screens/paramsController/loadManageTimeControll', 'TimingControll'),
  screen('/screens/paramsController/loadManageTimeControll/edit', 'TimingControll'),
  screen('/screens/paramsController/diesel', 'owner.paramsSetting'),
  screen('/screens/paramsController/accessMethod', 'diesel.accessMethod'),
  screen('develop/developPage', ''),
];
