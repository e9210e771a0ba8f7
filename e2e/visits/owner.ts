/*
 * Lists visits to the owner routes without params; only owner/device/setting names a visitor,
 * atInverter.
 */
import type { ownerPages } from '../../src/navigation/pages/owner';
import type { VisitsOf } from './VisitsOf';

export const ownerVisits: VisitsOf<typeof ownerPages> = {
  'owner/overview': {},
  'owner/device': {},
  'owner/settings': {},
  'owner/station/manage': {},
  'owner/device/setting': { as: 'atInverter' },
};
