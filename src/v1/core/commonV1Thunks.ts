import { createAsyncThunk } from '@reduxjs/toolkit';
import { newest } from '@/core/fetch/newest';
import { i18nFormat, switchLanguage } from '@/core/i18n/i18nCore';
import { caseReducer, type MenuItemV1, sessionThunks, simpleActions } from '@/core/store/slices/commonV1Slice';
import type { AppDispatch, StoreState } from '@/core/store/store';
import { CHANNEL, getAllIecPath, getMaintainMessage, getMenuList } from '../api/loginApiV1';
import { getSystemSetting } from '../api/systemApiV1';
import type { OrgVO, SysUserVO, WarnConfigV1 } from '../api/types';
import { getUserInfoById } from '../api/userApiV1';
import { applyForPermission } from './applyForPermission';
import { bySortNo, dealMenu, withChildren } from './dealMenu';
import { getStorage, removeToken, setStorage } from './storageV1';
import { userLeverlAuthMenu } from './userLeverlAuthMenu';

const thunk = createAsyncThunk.withTypes<{ state: StoreState; dispatch: AppDispatch }>();

/**
 * Asks the server for a part of the session. Gives nothing, so that the old value stays, when the request fails or
 * when the answer has been overtaken by another login or language.
 */
async function ask<T>(getState: () => StoreState, request: (session: StoreState['commonV1']) => Promise<T | null>) {
  const before = getState().commonV1;
  const answer = await request(before).catch(() => null);
  const { token, locale } = getState().commonV1;
  return token === before.token && locale === before.locale ? answer : null;
}

/** The server's menu in its order, with the entries that the user's right codes add to it. */
export const wholeMenu = (menu: readonly MenuItemV1[], rights: string): MenuItemV1[] =>
  [
    ...menu,
    ...Object.values(userLeverlAuthMenu)
      .filter((item) => rights.includes(item.rights))
      .map((item) => ({ ...item, name: item.needTranslate ? i18nFormat(item.translateKey) : item.name })),
  ].sort(bySortNo);

const keepMenu = (menu: MenuItemV1[]) => {
  const menuListOrg = withChildren(menu);
  void setStorage({ key: 'menu', data: menuListOrg });
  return { menuListOrg, menuList: dealMenu(menu) };
};

const getNotify = thunk(sessionThunks.getNotify, async (_: undefined, { dispatch }) => {
  const notice = await getMaintainMessage();
  const isInForce = notice?.existMaintenaceNotice && notice.maintenanceInfo;
  dispatch(simpleActions.setAnnouncement(isInForce ? notice : {}));
});

const newestOrg = newest<OrgVO>();
const newestUser = newest<SysUserVO>();

const dispatchSetOrgInfo = thunk(sessionThunks.dispatchSetOrgInfo, async (given: OrgVO | undefined, { getState }) => {
  const orgInfo = await newestOrg(given ?? ask(getState, ({ userInfo }) => getSystemSetting({ id: userInfo.orgId })));
  if (!orgInfo) return;
  void setStorage({ key: 'orgInfo', data: orgInfo });
  return { orgInfo };
});

const dispatchSetUserInfo = thunk(
  sessionThunks.dispatchSetUserInfo,
  async (given: SysUserVO | undefined, { getState }) => {
    const userInfo = await newestUser(given ?? ask(getState, ({ userInfo: { id } }) => getUserInfoById({ id })));
    if (!userInfo) return;
    void setStorage({ key: 'userInfo', data: userInfo });
    return { userInfo };
  },
);

const dispatchSetMenu = thunk(sessionThunks.dispatchSetMenu, async (given: MenuItemV1[] | undefined, { getState }) => {
  if (given) return keepMenu(given);
  const menu = await ask(getState, ({ userInfo: { email } }) => getMenuList({ channel: CHANNEL, email }));
  if (!menu?.length) return;
  return keepMenu(wholeMenu(menu, getState().commonV1.rights));
});

const dispatchSetIecPath = thunk(sessionThunks.dispatchSetIecPath, async (_: undefined, { getState }) => {
  const allIecPath = await ask(getState, () => getAllIecPath());
  if (!allIecPath) return;
  return { allIecPath };
});

const dispatchSetToken = thunk(sessionThunks.dispatchSetToken, async (token: string) => {
  void setStorage({ key: 'token', data: token });
  return { token };
});

const changeLanguage = thunk(sessionThunks.changeLanguage, async (language: string, { dispatch, getState }) => {
  void setStorage({ key: 'locale', data: language });
  dispatch(simpleActions.setLocale(language));
  await switchLanguage(language);
  const { token } = getState().commonV1;
  // In the storage a login to the current interface takes the token's place, and an expired session leaves none.
  if (token && (await getStorage('token')) === token) {
    void dispatch(dispatchSetMenu());
    void dispatch(dispatchSetOrgInfo());
    void dispatch(dispatchSetIecPath());
    void dispatch(getNotify());
  }
  return {};
});

const logOut = thunk(sessionThunks.logOut, async (_: undefined, { dispatch }) => {
  // At once, so that an answer on its way finds nobody logged in.
  dispatch(
    caseReducer.updateState({
      token: '',
      userInfo: {},
      orgInfo: {},
      menuListOrg: [],
      warnConfig: {},
      linkedOrgCode: '',
    }),
  );
  const records = ['userInfo', 'orgInfo', 'menu', 'warnConfig', 'linkedOrgCode'];
  await Promise.all(records.map((key) => setStorage({ key, data: null })));
  // Of the token that the current interface keeps under the same key nothing is seen here.
  if ((await getStorage('token')) !== undefined) await removeToken();
});

interface Subscription {
  warnConfig?: WarnConfigV1;
  linkedOrgCode?: string;
  openAppSettings?: boolean;
}

/** Asks for the notification permission when the user has alarms pushed to the app. */
const warnMsgSubscribe = thunk(
  sessionThunks.warnMsgSubscribe,
  async (given: Subscription | undefined, { getState }) => {
    const { warnConfig, openAppSettings } = given ?? {};
    const { enableSubscribeWarn, pushTo } = warnConfig ?? getState().commonV1.warnConfig;
    if (enableSubscribeWarn && pushTo?.includes('1')) await applyForPermission('notify', { openAppSettings });
  },
);

/** Everything that fills, refreshes and ends the legacy session. */
export const commonV1Thunks = {
  changeLanguage,
  getNotify,
  dispatchSetOrgInfo,
  dispatchSetMenu,
  dispatchSetIecPath,
  dispatchSetUserInfo,
  dispatchSetToken,
  logOut,
  warnMsgSubscribe,
};
