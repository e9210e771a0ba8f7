import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { getDisStationDetail } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { selectedStation } from '@/core/session/sessionGlobals';

/** Makes the station that the page was opened for the one that its sibling tabs show; gives its present name. */
export function useStationInView({ id = '', name = '' }: RouteParams['/distributor/station/overview']): string {
  const [latest, setLatest] = useState({ id, name });

  useLayoutEffect(() => {
    Object.assign(selectedStation, { id, name });
  }, [id, name]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a station opened under another name takes that
  const takeFront = useCallback(() => {
    // The station may have got another name on its detail tab.
    setLatest({ id, name: selectedStation.name });
  }, [id, name]);
  useFocusEffect(takeFront);

  const known = latest.id === id ? latest.name : name;
  // Of a station that was just made only the id is known here.
  const made = useFetched(known || !id ? null : id, () => getDisStationDetail({ stationId: id }), { asksOnce: true });
  return known || (made.value?.name ?? '');
}
