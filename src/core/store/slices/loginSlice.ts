import { createReducer } from '../createReducer';

/** What the legacy login leaves for the pages after it. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'login',
  initialState: {
    /** The home pages tell that this build only shows data. */
    showFunctionDisabledModal: false,
  },
});
