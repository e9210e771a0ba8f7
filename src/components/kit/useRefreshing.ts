import { useSubmit } from '@/core/fetch/useSubmit';
import type { PullRefreshProps } from './PullRefresh.types';
import { useLate } from './useLate';

/** The sign of a pull turns until what it asked for is there; unasked it comes only when loading takes long. */
export function useRefreshing(isLoading: boolean, refresh: (() => unknown) | undefined): PullRefreshProps {
  const [isPulled, run] = useSubmit();
  return { refreshing: useLate(isLoading) || isPulled, onRefresh: () => void run(async () => refresh?.()) };
}
