import { useCallback, useEffect, useState } from 'react';
import { followStation, unfollowStation } from '@/api/stationApi';
import type { Fetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';

/** Whether the user follows a station, and the way to change that. */
export function useFollowed(stationId: string, { value, reload }: Fetched<{ isFollowed?: boolean } | undefined>) {
  const [changed, setChanged] = useState<{ stationId: string; isFollowed: boolean }>();
  const [isBusy, run] = useSubmit();
  const isFollowed = changed?.stationId === stationId ? changed.isFollowed : value?.isFollowed === true;

  // What the cloud tells counts more than what was asked of it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is news
  useEffect(() => setChanged(undefined), [value]);

  const toggle = useCallback(
    () =>
      run(async () => {
        await (isFollowed ? unfollowStation : followStation)(stationId);
        setChanged({ stationId, isFollowed: !isFollowed });
        void reload();
      }),
    [stationId, isFollowed, reload, run],
  );

  return { isFollowed, isBusy, toggle };
}
