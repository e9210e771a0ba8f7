/*
 * Lists visits to the parameter routes, all as installer and all for the hybrid inverter. The
 * constants hold parts of the params, which the table nests or spreads into its entries. Where an
 * entry needs another title or default value, it sets it after the spread.
 */
import type { parametersPages } from '../../src/navigation/pages/parameters';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

const sn = serials.hybrid;
/**
 * With as const the key and name keep their literal types; a plain array would widen both to
 * string.
 */
const pages = [{ key: 'protectionParameter', name: 'directConnection.gridControl.protection' }] as const;
/**
 * Spread into three visits, where whatever follows the spread wins. So workModel keeps 'Work mode'
 * and 257, the first value in modes, while accessMethod ends up with 'Access method' and 1.
 */
const choice = { sn, title: 'Work mode', defaultValue: { value: 257 } };
const modes = [
  { value: 257, text: 'directConnection.quickSetting.generalMode' },
  { value: 512, text: 'directConnection.quickSetting.OffGridMode' },
];
/**
 * Options for accessMethod, whose default value of 1 matches the second row.
 */
const wirings = [
  { value: 0, text: 'noAccess' },
  { value: 1, text: 'device.gen' },
];

export const parametersVisits: VisitsOf<typeof parametersPages> = {
  '/screens/paramsController/index': { as: 'installer', params: { sn, ratedPower: 10 } },
  '/screens/paramsController/paramsSubCategories': {
    as: 'installer',
    params: { sn, categoryKey: 'gridControll', children: pages, routeName: 'paramsControll.gridParameter' },
  },
  '/screens/paramsController/paramsCategories': {
    as: 'installer',
    params: { sn, categoryKey: 'basicControll', ratedPower: 10 },
  },
  '/screens/paramsController/pageList': {
    as: 'installer',
    params: { ...choice, title: 'Grid code', options: [{ value: 16, text: 'EN50549' }] },
  },
  '/screens/paramsController/workModel': { as: 'installer', params: { ...choice, options: modes } },
  '/screens/paramsController/systemStrategy': { as: 'installer', params: { sn } },
  '/screens/paramsController/chargeManager/list': { as: 'installer', params: { sn } },
  '/screens/paramsController/chargeManager/edit': { as: 'installer', params: { sn, timeGroupIndex: 0 } },
  '/screens/paramsController/loadManageTimeControll': { as: 'installer', params: { sn } },
  '/screens/paramsController/loadManageTimeControll/edit': { as: 'installer', params: { sn, timeGroupIndex: 0 } },
  '/screens/paramsController/diesel': { as: 'installer', params: { sn } },
  '/screens/paramsController/accessMethod': {
    as: 'installer',
    params: { ...choice, title: 'Access method', defaultValue: { value: 1 }, options: wirings },
  },
};
