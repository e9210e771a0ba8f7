import { useCallback, useEffect, useState } from 'react';
import { followStation, unfollowStation } from '@/api/stationApi';
import type { StationCurrentInfo } from '@/api/types';
import type { Fetched } from '@/core/fetch/useFetched';

/** Whether the user follows a station, and the way to change that. */
export function useFollowed(stationId: string, { value, reload }: Fetched<StationCurrentInfo>) {
  const [changed, setChanged] = useState<{ stationId: string; isFollowed: boolean }>();
  const [isBusy, setBusy] = useState(false);
  const isFollowed = changed?.stationId === stationId ? changed.isFollowed : value?.isFollowed === true;

  // What the cloud tells counts more than what was asked of it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is news
  useEffect(() => setChanged(undefined), [value]);

  const toggle = useCallback(async () => {
    setBusy(true);
    try {
      await (isFollowed ? unfollowStation : followStation)(stationId);
      setChanged({ stationId, isFollowed: !isFollowed });
      void reload();
    } catch {
      // The client has told of the failure; the star stays as it was.
    } finally {
      setBusy(false);
    }
  }, [stationId, isFollowed, reload]);

  return { isFollowed, isBusy, toggle };
}
