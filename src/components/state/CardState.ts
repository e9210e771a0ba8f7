import type { Fetched } from '@/core/fetch/useFetched';

/** How the loading of a card's figures stands. A page hands over what `useFetched` tells. */
export interface CardState {
  state?: Fetched<unknown>['state'];
  onRetry?: () => void;
}
