import { build } from '@/core/config/build';
import { createReducer } from '../createReducer';

/** One entry of the legacy server's menu. */
export interface MenuItemV1 {
  menuId: string;
  parentId: string | null;
  name: string;
  url: string;
  sortNo: string | number;
  icon?: string;
  /** 1, which may come as a text: a tile of the user centre; others are rows. */
  componentId?: string | number;
  children?: MenuItemV1[] | null;
}

// biome-ignore lint/suspicious/noExplicitAny: legacy records are read field by field
type LegacyRecord = Record<string, any>;

const name = 'commonV1';

/** The legacy session's thunks, by the part of the action type that follows the slice name. */
export const sessionThunks = {
  changeLanguage: `${name}/changeLanguage`,
  getNotify: `${name}/getNotify`,
  dispatchSetOrgInfo: `${name}/dispatchSetOrgInfo`,
  dispatchSetMenu: `${name}/dispatchSetMenu`,
  dispatchSetIecPath: `${name}/dispatchSetIecPath`,
  dispatchSetUserInfo: `${name}/dispatchSetUserInfo`,
  dispatchSetToken: `${name}/dispatchSetToken`,
  logOut: `${name}/logOut`,
  warnMsgSubscribe: `${name}warn`,
};

const takeOver = (fields: LegacyRecord | undefined) => fields;

/** The legacy session. What its thunks bring back is taken over by their action types, so that the store needs no legacy code. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: name,
  initialState: {
    token: '',
    /** The user's right codes in one text. */
    rights: '',
    userInfo: {} as LegacyRecord,
    orgInfo: {} as LegacyRecord,
    menuListOrg: [] as MenuItemV1[],
    menuList: [] as MenuItemV1[],
    allIecPath: {} as LegacyRecord,
    lastVersion: '',
    downloadUrl: {} as LegacyRecord,
    locale: build.DEFAULT_LANGUAGE as string,
    currentSite: '',
    warnConfig: {} as LegacyRecord,
    linkedOrgCode: '',
    announcement: {} as LegacyRecord,
  },
  extraReducers: Object.fromEntries(Object.values(sessionThunks).map((type) => [`${type}/fulfilled`, takeOver])),
});
