import { useEffect } from 'react';
import { getStationList, type OwnerStationCard } from '@/api/ownerStationApi';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store, useStore } from '@/core/store/store';
import { currentStation } from './currentStation';

/** The owner's stations that match the search. A list without a search also settles which of them the owner's pages show. */
export function useOwnerStations(searchFilter: string): Fetched<OwnerStationCard[]> {
  const isOutdated = useStore(({ common }) => common.isUpdateStationList);
  const stations = useFetched(`stations ${searchFilter}`, () => getStationList({ searchFilter }), {
    asksOnce: true,
  });
  const { value, reload } = stations;

  useEffect(() => {
    if (!value || searchFilter) return;
    store.dispatch(updateOwnerSelectStation(currentStation(value, store.getState().user.ownerSelectStation)));
  }, [value, searchFilter]);

  useEffect(() => {
    if (!isOutdated) return;
    void reload();
    store.dispatch(updateStationList(false));
  }, [isOutdated, reload]);

  return stations;
}
