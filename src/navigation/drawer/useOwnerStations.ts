import { useCallback, useEffect, useRef, useState } from 'react';
import { getStationList, type OwnerStationCard } from '@/api/ownerStationApi';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store, useStore } from '@/core/store/store';
import { currentStation } from './currentStation';

/**
 * The owner's stations that match the search, undefined until the first answer. A list without a search also settles
 * which of them the owner's pages show.
 */
export function useOwnerStations(searchFilter: string) {
  const isOutdated = useStore(({ common }) => common.isUpdateStationList);
  const [stations, setStations] = useState<OwnerStationCard[]>();
  const [isLoading, setLoading] = useState(true);
  const latest = useRef(0);

  const load = useCallback(async () => {
    const mine = ++latest.current;
    setLoading(true);
    // The client has told of a failure; what was known stays.
    const answer = await getStationList({ searchFilter }).catch(() => undefined);
    if (mine !== latest.current) return;
    setLoading(false);
    if (answer === undefined) return;
    const found = answer ?? [];
    setStations(found);
    if (searchFilter) return;
    store.dispatch(updateOwnerSelectStation(currentStation(found, store.getState().user.ownerSelectStation)));
  }, [searchFilter]);

  useEffect(() => {
    void load();
    return () => {
      latest.current++;
    };
  }, [load]);

  useEffect(() => {
    if (!isOutdated) return;
    void load();
    store.dispatch(updateStationList(false));
  }, [isOutdated, load]);

  return { stations, isLoading, load };
}
