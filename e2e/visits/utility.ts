/*
 * Lists visits to the /common routes, most of them without params or a named visitor. The wifiList
 * visit runs as atInverter and names its device by the hybrid's serial; organize runs as director.
 */
import type { utilityPages } from '../../src/navigation/pages/utility';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

export const utilityVisits: VisitsOf<typeof utilityPages> = {
  '/common/language': {},
  '/common/station-address': {},
  '/common/region': {},
  '/common/AIModeRegionOrTimeZone': { params: { isRegion: true } },
  '/common/organize': { as: 'director' },
  '/common/time-zone': {},
  '/common/currency': {},
  '/common/wifiList': { as: 'atInverter', params: { device: { name: serials.hybrid } } },
  '/common/profitSet': {},
  '/common/profitSet/edit': { params: { type: 'add' } },
};
