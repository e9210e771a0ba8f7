import { login } from '@/api/userApi';
import { passwordFormat } from '@/core/session/passwordCodec';
import { endWork, StorageUtils, TOKEN, userAccount, userInfo } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { updateCurrectColse, updateunReadMessage } from '@/core/store/slices/noticeSlice';
import { updateOwnerSelectStation, updatePermissions } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';

const log = createLog('startSession');

/** Nothing of an earlier user may be shown to, or decide for, the one who logs in now. */
function forgetEarlierUser(): void {
  endWork();
  userInfo.dateType = '';
  store.dispatch(simpleActions.setAppUserInfo({}));
  store.dispatch(updatePermissions({}));
  store.dispatch(updateOwnerSelectStation({}));
  store.dispatch(updateunReadMessage({}));
  store.dispatch(updateCurrectColse([]));
}

/** The stations that somebody has searched for are nothing to offer to the next one who uses the phone. */
async function forgetSearchesOfOthers(account: string): Promise<void> {
  const before = await StorageUtils.get(userAccount);
  if (String(before).toLowerCase() !== account.toLowerCase()) await StorageUtils.remove('historyStationNames');
}

/** Logs in at the cloud and keeps the session for this and the next start. */
export async function startSession(account: string, password: string, signal?: AbortSignal): Promise<void> {
  store.dispatch(simpleActions.setHttpLogin(true));
  const [token, userType] = await login({ account, pwd: passwordFormat(password) }, { signal });

  forgetEarlierUser();
  Object.assign(userInfo, { tokenVal: token, role: userType });
  store.dispatch(simpleActions.setLoginUserType(userType));
  store.dispatch(simpleActions.setToken(token));
  await Promise.all([
    forgetSearchesOfOthers(account),
    StorageUtils.remove('userDetail'),
    StorageUtils.remove('permission'),
    StorageUtils.add('httpLogin', true),
    StorageUtils.add(TOKEN, token),
    StorageUtils.add('loginUserType', userType),
  ]).catch(() => log.warn('The session ends with the program.'));
}
