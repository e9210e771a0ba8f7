import { useEffect } from 'react';
import { liveValue, useLiveValue } from '@/platform/liveValue';
import type { AfterStart } from './fetchAfterStart';

const fetched = liveValue<AfterStart | 'failed' | undefined>(undefined);
let isAsking = false;

/** Gets the code of everything but the first pages, in one piece: it comes while the user is still logging in. */
export function fetchAfterStart(): void {
  if (isAsking || getAfterStart()) return;
  isAsking = true;
  fetched.set(undefined);
  import('./afterStart')
    .then(fetched.set, () => fetched.set('failed'))
    .finally(() => {
      isAsking = false;
    });
}

export function getAfterStart(): AfterStart | undefined {
  const code = fetched.get();
  return code === 'failed' ? undefined : code;
}

export function useAfterStart(): AfterStart | 'failed' | undefined {
  useEffect(fetchAfterStart, []);
  return useLiveValue(fetched);
}
