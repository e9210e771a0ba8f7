import { createReducer } from '../createReducer';

type Fields = Record<string, unknown>;

/** The legacy wizard that adds a station and its devices. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'siteWizard',
  initialState: {
    isLoading: false,
    isSaving: false,
    stationInfo: {} as Fields,
    deviceInfo: {} as Fields,
    smartDeviceInfo: {} as Fields,
    subDeviceList: [] as Fields[],
    deviceListAdded: [] as Fields[],
    isProcessEnd: false,
    addType: '',
    isEmptyStation: false,
    previousRoute: '',
    isAddSuccess: false,
  },
});
