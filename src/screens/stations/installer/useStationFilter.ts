import { useMemo, useState } from 'react';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { useSearchHistory } from '@/components/filters/useSearchHistory';
import type { StationFilter } from './useStationList';

export type StationFilterState = ReturnType<typeof useStationFilter>;

/** What the user narrows the station list to: a state, a text, the ticks of the filter panel. */
export function useStationFilter() {
  const history = useSearchHistory();
  const [status, setStatus] = useState<StationFilter['status']>('ALL');
  const [applied, setApplied] = useState<FilterRecord>({});
  /** What the search box and the panel start from: now and then a text of the history that is not applied yet. */
  const [shown, setShown] = useState(applied);

  const search = (record: FilterRecord) => {
    setApplied(record);
    setShown(record);
  };

  return {
    history,
    status,
    setStatus,
    applied,
    shown,
    apply: (record: FilterRecord) => {
      history.add(record.search ?? '');
      search(record);
    },
    searchAgain: (text: string) => search({ ...applied, search: text }),
    propose: (text: string) => setShown({ ...shown, search: text }),
    dropProposal: () => setShown(applied),
    filter: useMemo(
      (): StationFilter => ({
        nameSearch: applied.search ?? '',
        orgSearch: applied.code ?? '',
        stationTypeIds: applied.type ?? [],
        followSearch: applied.followSearch?.length > 0,
        status,
      }),
      [applied, status],
    ),
  };
}
