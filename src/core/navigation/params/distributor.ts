import type { PageParams } from './PageParams';

interface StationOverviewParams {
  id?: string;
  name?: string;
  /** Where the station was opened from, for the pages of its devices. */
  domChange?: string;
  /** null: the station has never sent data. */
  lastModifiedTime?: string | null;
  /** Opened from the list of stations, to which its back arrow leads. */
  isOverView?: boolean;
}

export interface DistributorParams {
  distributor: PageParams;
  'distributor/overview': undefined;
  'distributor/station': { needRefresh?: 'true' } | undefined;
  'distributor/warn': PageParams;
  'distributor/settings': PageParams;
  '/distributor/station-Gl': PageParams;
  '/distributor/station/overview': StationOverviewParams;
  '/distributor/station/devices': undefined;
  '/distributor/station/warning': PageParams;
  '/distributor/station/detail': { needRefresh?: 'true' } | undefined;
  'distributor/warn/detail': PageParams;
  '/alarm/shield': PageParams;
}
