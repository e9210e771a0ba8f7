import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import { caseReducer } from '@/core/store/slices/monitorSlice';
import { store } from '@/core/store/store';

/** Sets what a list is narrowed by. A list that was narrowed so already has to be told to ask again. */
export function narrowList(type: 'station' | 'device', choice: FilterChoiceV1): { isRefresh: boolean } {
  const { filterProps } = store.getState().monitor;
  store.dispatch(caseReducer.updateState({ filterProps: { ...filterProps, [type]: choice } }));
  return { isRefresh: JSON.stringify(filterProps[type]) === JSON.stringify(choice) };
}
