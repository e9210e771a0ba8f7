import type { TabsParams } from './TabsParams';

/** The station of which all the tabs tell. */
interface StationTabParams {
  id: string;
  name?: string;
  /** null: the station has never sent data. */
  lastModifiedTime?: string | null;
  /** Opened from the list of stations, to which its back arrow leads. */
  isOverView?: boolean;
}

type Home = 'distributor/overview' | 'distributor/station' | 'distributor/warn' | 'distributor/settings';
type Station =
  | '/distributor/station/overview'
  | '/distributor/station/devices'
  | '/distributor/station/warning'
  | '/distributor/station/detail';

export interface DistributorParams {
  distributor: TabsParams<Pick<DistributorParams, Home>>;
  'distributor/overview': undefined;
  'distributor/station': { needRefresh?: 'true' } | undefined;
  'distributor/warn': undefined;
  'distributor/settings': undefined;
  /** Opens with the overview unless told otherwise. `initial: false` leaves that beneath, for the way back. */
  '/distributor/station-Gl':
    | (StationTabParams & { screen?: Station; initial?: false })
    | { screen: Station; params: StationTabParams };
  '/distributor/station/overview': StationTabParams;
  '/distributor/station/devices': StationTabParams;
  '/distributor/station/warning': StationTabParams;
  '/distributor/station/detail': StationTabParams;
  /** The `id` of the occurrence; a message may lack it. Opened from inside a station or device, no way leads back into them. */
  'distributor/warn/detail': { id?: string; isInside?: boolean };
  '/alarm/shield': { sn: string };
}
