import { build } from '@/core/config/build';
import { settings } from '@/core/config/settings';
import { createReducer } from '../createReducer';
import type { AppVersionInfo, SiteRecord, UserDetail } from '../types';

export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'app',
  initialState: {
    /** The legacy pages show their full variants. */
    resetToV1: settings.FULL_LEGACY === 'true',
    /** true: a cloud session; false: a device login on the direct link. */
    httpLogin: true,
    token: '',
    dateType: '',
    appUserInfo: {} as UserDetail,
    loginUserType: '',
    downloadUrl: {} as AppVersionInfo,
    lastVersion: '',
    siteList: [] as SiteRecord[],
    defaultSite: '' as SiteRecord | '',
    locale: build.DEFAULT_LANGUAGE as string,
  },
});

export default reducer;
