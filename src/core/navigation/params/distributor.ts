import type { PageParams } from './PageParams';

export interface DistributorParams {
  distributor: PageParams;
  'distributor/overview': PageParams;
  'distributor/station': PageParams;
  'distributor/warn': PageParams;
  'distributor/settings': PageParams;
  '/distributor/station-Gl': PageParams;
  '/distributor/station/overview': PageParams;
  '/distributor/station/devices': PageParams;
  '/distributor/station/warning': PageParams;
  '/distributor/station/detail': PageParams;
  'distributor/warn/detail': PageParams;
  '/alarm/shield': PageParams;
}
