import dayjs from 'dayjs';
import { useState } from 'react';
import { useLiveValue } from '@/platform/liveValue';
import { serverChanges } from './useFetched';
import { useRegularRefresh } from './useRegularRefresh';

const today = () => dayjs().format('YYYY-MM-DD');

/** Today on the phone, as "YYYY-MM-DD". A page follows it that is open at midnight, or comes to the front another day. */
export function useToday(): string {
  const [, note] = useState(today);
  useRegularRefresh(() => note(today()));
  useLiveValue(serverChanges);
  return today();
}
