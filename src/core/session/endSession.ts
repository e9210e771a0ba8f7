import { openSession } from '@/core/navigation/rootNavigation';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { endWork, TOKEN, userInfo } from './sessionGlobals';
import { textStorage } from './textStorage';

const log = createLog('session');

/** Forgets who is logged in. What the login page remembers stays. */
export function forgetSession(): void {
  endWork();
  Object.assign(userInfo, { tokenVal: '', role: '' });
  textStorage
    .removeLogin([TOKEN, 'userDetail', 'permission'])
    .catch(() => log.warn('The stored login could not be removed.'));
  store.dispatch(simpleActions.setLoginUserType(''));
  store.dispatch(simpleActions.setToken(''));
  store.dispatch(simpleActions.setAppUserInfo({}));
}

/** Forgets who is logged in and shows the login page in place of everything. */
export function endSession(): void {
  forgetSession();
  openSession('login');
}
