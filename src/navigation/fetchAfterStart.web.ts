import { useEffect } from 'react';
import { loadAllTexts } from '@/i18n/textFiles';
import { liveValue, useLiveValue } from '@/platform/liveValue';
import type { AfterStart } from './fetchAfterStart';

const fetched = liveValue<AfterStart | 'failed' | undefined>(undefined);
let isAsking = false;

/** Gets code and texts of everything but the first pages: they come while the user is still logging in. */
export function fetchAfterStart(): void {
  if (isAsking || getAfterStart()) return;
  isAsking = true;
  fetched.set(undefined);
  Promise.all([import('./afterStart'), loadAllTexts()])
    .then(
      ([code]) => fetched.set(code),
      () => fetched.set('failed'),
    )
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
