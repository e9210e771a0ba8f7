import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { quietly } from './httpClientV1';

/** `useRegularRefresh` for legacy pages: without a network they would tell so again and again. */
export const useQuietRefresh = (refresh: () => void, isOn?: boolean, pause?: number): void =>
  useRegularRefresh(() => quietly(refresh), isOn, pause);
