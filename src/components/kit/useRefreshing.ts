import { useSubmit } from '@/core/fetch/useSubmit';
import type { PullRefreshProps } from './PullRefresh.types';

/** The sign of a pull turns until what it asked for is there. */
export function useRefreshing(isLoading: boolean, refresh: (() => unknown) | undefined): PullRefreshProps {
  const [isPulled, run] = useSubmit();
  return { refreshing: isLoading || isPulled, onRefresh: () => void run(async () => refresh?.()) };
}
