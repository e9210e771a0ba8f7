import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import { caseReducer } from '@/core/store/slices/monitorSlice';
import { store } from '@/core/store/store';
import { filterQuery } from './filterQuery';

/** Sets what a list is narrowed by. A list that was narrowed so already has to be told to ask again. */
export function narrowList(type: 'station' | 'device', choice: FilterChoiceV1): { isRefresh: boolean } {
  const { filterProps } = store.getState().monitor;
  store.dispatch(caseReducer.updateState({ filterProps: { ...filterProps, [type]: choice } }));
  const [before, now] = [filterProps[type], choice].map((of) => JSON.stringify(filterQuery(of)));
  return { isRefresh: before === now };
}
