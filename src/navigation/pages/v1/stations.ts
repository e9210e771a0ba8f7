import type { PageTable } from '../PageTable';

export const v1StationsPages = {
  '/pages/station/stationDetails/overview': () => require('@/v1/screens/stations/StationOverviewV1').default,
  '/pages/station/stationDetails/stationInfo': () => require('@/v1/screens/stations/StationInfoV1').default,
  'pages/station/stationDetails/shareForm': () => require('@/v1/screens/stations/ShareForm').default,
} satisfies PageTable;
