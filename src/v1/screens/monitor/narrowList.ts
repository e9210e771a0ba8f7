import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import { caseReducer } from '@/core/store/slices/monitorSlice';
import { store } from '@/core/store/store';

/** Sets what a list is narrowed by. */
export function narrowList(type: 'station' | 'device', choice: FilterChoiceV1): void {
  const { filterProps } = store.getState().monitor;
  store.dispatch(caseReducer.updateState({ filterProps: { ...filterProps, [type]: choice } }));
}
