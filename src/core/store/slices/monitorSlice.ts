import { createReducer } from '../createReducer';

type Entries = Record<string, unknown>[];

/** The legacy monitor lists and their filters. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'monitor',
  initialState: {
    stationList: [] as Entries,
    stationTypeList: [] as Entries,
    orgList: [] as Entries,
    searchText: '',
    filterProps: {} as { station?: Record<string, unknown>; device?: Record<string, unknown> },
    onStationFilterCompleted: false,
    onDeviceFilterCompleted: false,
  },
});
