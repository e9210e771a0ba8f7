import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import { queryShareFrom, queryShareTo, type StationShareV1 } from '@/v1/api/station';

/** With whom an owner shares a station or, for one that is shared with him, who does so. Without a station nothing is asked. */
export const useSharesV1 = (stationId: IdV1 | undefined, isShared: boolean): Fetched<StationShareV1[]> =>
  useFetched(stationId === undefined ? null : `${stationId} ${isShared}`, () =>
    (isShared ? queryShareFrom : queryShareTo)({ stationId: stationId! }),
  );
