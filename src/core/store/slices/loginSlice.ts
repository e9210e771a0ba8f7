import { createReducer } from '../createReducer';

/** The legacy login page; its password lives in memory only. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'login',
  initialState: {
    isLoading: false,
    isDemoLoading: false,
    username: '',
    password: '',
    isRemember: false,
    userList: [] as string[],
    showPolicyModal: false,
    showNewUserForceBackToV2Moadl: false,
    showFunctionDisabledModal: false,
  },
});
