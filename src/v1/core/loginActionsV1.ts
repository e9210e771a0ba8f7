import { i18nFormat } from '@/core/i18n/i18nCore';
import { currentRouteName, resetTo } from '@/core/navigation/rootNavigation';
import { passwordFormat, passwordFormatOld } from '@/core/session/passwordCodec';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { simpleActions } from '@/core/store/slices/loginSlice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { loginBySampleUser, loginV1, updatePolicy } from '../api/loginApiV1';
import type { LoginResultV1 } from '../api/types';
import { askConsent, tell } from '../kit/questions';
import { commonV1Thunks, wholeMenu } from './commonV1Thunks';
import { rememberLoginV1 } from './rememberLoginV1';
import { openHomeV1 } from './session';
import { setStorage } from './storageV1';

const DEMO_USER = '401';
/** Whoever heads an organisation sets up the system first. */
const heads = ['2000', '301'];

/**
 * The first page of a session: what its user still has to set, else his home. A login may have to go on in the current
 * interface.
 */
export async function enterV1(isLogin = true): Promise<void> {
  const { roleId = '', sysSetChanged, passwordChanged } = store.getState().commonV1.userInfo;
  const isNew = heads.includes(roleId) && !sysSetChanged;
  if (isLogin && !store.getState().app.resetToV1) {
    if (!isNew) return openHomeV1();
    await tell(i18nFormat('code.login.error'), i18nFormat('code.login.error.tips'), i18nFormat('code.link'));
    resetTo('login');
  } else if (isNew) resetTo('/pages/settings/systemSetting', { isNeedRevertPassword: !passwordChanged });
  else if (!passwordChanged) resetTo('/pages/userCenter/passwordChange', { isShowStep: false, isNewUser: true });
  else openHomeV1();
}

/** `locale` is the language in which the result was asked for. */
async function startSession({ token = '', ...result }: LoginResultV1, locale: string): Promise<void> {
  const { rights, sysUserVO, orgVO, warnConfig, linkedOrgCode = '', roleMenuList } = result;
  // Nothing of the user before may stay.
  await store.dispatch(commonV1Thunks.logOut());
  store.dispatch(caseReducer.updateState({ rights: rights ?? '', warnConfig: warnConfig ?? {}, linkedOrgCode }));
  await Promise.all([
    setStorage({ key: 'warnConfig', data: warnConfig }),
    setStorage({ key: 'linkedOrgCode', data: linkedOrgCode }),
    store.dispatch(commonV1Thunks.dispatchSetUserInfo(sysUserVO ?? {})),
    store.dispatch(commonV1Thunks.dispatchSetOrgInfo(orgVO ?? {})),
    store.dispatch(commonV1Thunks.dispatchSetToken(token)),
  ]);
  void store.dispatch(commonV1Thunks.warnMsgSubscribe());
  if (!roleMenuList?.length) return showToast(i18nFormat('configMenu'));
  await store.dispatch(commonV1Thunks.dispatchSetMenu(wholeMenu(roleMenuList, rights ?? '')));
  if (locale !== store.getState().commonV1.locale) void store.dispatch(commonV1Thunks.dispatchSetMenu());
  void store.dispatch(commonV1Thunks.dispatchSetIecPath());
  // Homes that only show data tell so.
  if (!store.getState().app.resetToV1) store.dispatch(simpleActions.setShowFunctionDisabledModal(true));
  await enterV1();
}

/** Whether the page that logs in is still in front: whoever has gone to another one is not called back. */
function watchPage(): () => boolean {
  const page = currentRouteName();
  return () => currentRouteName() === page;
}

interface Login {
  username: string;
  password: string;
  isRemember?: boolean;
}

const loginOf = (email: string, password: string) => ({
  email,
  password: passwordFormat(password),
  salt: passwordFormatOld(password),
});

/** Whether an account has this password: for changes of it whose answer was lost. */
export const canLogInV1 = (email: string, password: string): Promise<boolean> =>
  loginV1(loginOf(email, password), false).then(() => true);

/** Logs in and shows the first page. Rejects when the server refuses, which its client has told. */
export async function asyncLogin({ username, password, isRemember = false }: Login): Promise<void> {
  const isAwaited = watchPage();
  const { locale } = store.getState().commonV1;
  const request = loginOf(username, password);
  let result = await loginV1(request);
  if (!isAwaited()) return;
  await rememberLoginV1({ account: username, pwd: password }, isRemember);
  const { roleId, policyAgreeTime } = result.sysUserVO ?? {};
  if (roleId !== DEMO_USER && !policyAgreeTime && !store.getState().app.resetToV1) {
    if (!(await askConsent((agreeTime) => updatePolicy({ email: username, agreeTime })))) return;
    result = await loginV1(request);
    if (!isAwaited()) return;
  }
  await startSession(result, locale);
}

export async function demoLogin(): Promise<void> {
  const isAwaited = watchPage();
  const { locale } = store.getState().commonV1;
  const result = await loginBySampleUser();
  if (isAwaited()) await startSession(result, locale);
}
