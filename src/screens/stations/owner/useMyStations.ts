import { useEffect } from 'react';
import { getStationList } from '@/api/ownerStationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';

/** The owner's stations. When the one in view is none of them, the first takes its place. */
export function useMyStations() {
  const dispatch = useStoreDispatch();
  const id = useStore(({ user }) => user.ownerSelectStation.id);
  const stations = useFetched(`stations beside ${id}`, () => getStationList({ searchFilter: '' }));
  const { value, hasFailed, reload } = stations;
  useRegularRefresh(() => void reload(), hasFailed);

  useEffect(() => {
    if (!value || value.some(({ _id }) => _id === id)) return;
    const [first] = value;
    if (first) dispatch(updateOwnerSelectStation({ id: first._id, name: first.stationName }));
    else if (id) dispatch(updateOwnerSelectStation({}));
  }, [value, id, dispatch]);

  return stations;
}
