import { useEffect, useRef } from 'react';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { tell } from '../kit/questions';
import type { RawValues } from './types';

export const isOffline = ({ run_status }: RawValues) => Number(run_status) === -1;

/** Tells once that the device is offline, else that it lacks some of the page's settings; of further ones again. */
export function useNotices(values: RawValues | null | undefined, codes: readonly string[]): void {
  const told = useRef<readonly string[]>([]);
  const isAway = codes.length > 0 && !!values && isOffline(values);
  const lacking = (isAway ? ['run_status'] : codes.filter((code) => values?.[code] === null)).join();

  useEffect(() => {
    const news = lacking.split(',').filter((code) => code && !told.current.includes(code));
    if (!news.length) return;
    told.current = [...told.current, ...news];
    if (isAway) void tell(i18nFormat('remind'), i18nFormat('commandOutline'));
    else void tell(i18nFormat('tips'), i18nFormat('updateDevice'));
  }, [lacking, isAway]);
}
