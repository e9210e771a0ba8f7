import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import { createReducer } from '../createReducer';
import { sessionThunks, caseReducer as sessionV1 } from './commonV1Slice';

type Entries = Record<string, unknown>[];

const initialState = {
  stationList: [] as Entries,
  stationTypeList: [] as Entries,
  orgList: [] as Entries,
  searchText: '',
  /** What each list is narrowed by. */
  filterProps: {} as { station?: FilterChoiceV1; device?: FilterChoiceV1 },
  onStationFilterCompleted: false,
  onDeviceFilterCompleted: false,
};

/** What one user has chosen is nothing to the next. */
const beginAnew = ({ token }: { token?: string }) => (token === undefined ? undefined : initialState);

/** The legacy monitor lists and their filters, from one login or log-out to the next. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'monitor',
  initialState,
  extraReducers: {
    [sessionV1.updateState.type]: beginAnew,
    [`${sessionThunks.dispatchSetToken}/fulfilled`]: beginAnew,
  },
});
