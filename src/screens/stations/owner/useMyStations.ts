import { useEffect } from 'react';
import { getStationList } from '@/api/ownerStationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';

/** The owner's stations. When the one in view is none of them, the first takes its place. */
export function useMyStations() {
  const dispatch = useStoreDispatch();
  const id = useStore(({ user }) => user.ownerSelectStation.id);
  const stations = useFetched(`stations beside ${id}`, () => getStationList({ searchFilter: '' }));
  const { value } = stations;
  // The menu keeps what it shows while the stations are asked for anew.
  const known = useLastKnown(value);

  useEffect(() => {
    if (!value) return;
    const shown = value.find(({ _id }) => _id === id) ?? value[0];
    if (shown) dispatch(updateOwnerSelectStation({ id: shown._id, name: shown.stationName }));
    else if (id) dispatch(updateOwnerSelectStation({}));
  }, [value, id, dispatch]);

  return { ...stations, value: known };
}
