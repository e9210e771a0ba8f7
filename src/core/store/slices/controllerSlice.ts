import { createReducer } from '../createReducer';

/** The legacy parameter pages. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'controller',
  initialState: {
    isLoading: false,
    /** The settings catalogue of the device being set, and the serial that it was fetched for. */
    parameterSettingMap: {} as Record<string, unknown>,
    parameterSettingSN: '',
  },
});
