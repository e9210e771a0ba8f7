import { pagesAtDevice } from '@/core/navigation/rootNavigation';
import { useBackKey } from '@/platform/backKey';

const stay = () => {};

/** At a device the phone's back key does nothing: only the headers lead on and out. For what follows the route. */
export function useHeldBackKey(): void {
  useBackKey(stay, pagesAtDevice().length > 0);
}
