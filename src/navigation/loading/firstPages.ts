import { StorageUtils, TOKEN, userInfo } from '@/core/session/sessionGlobals';
import { isAtAccessPoint } from '@/device/link/isAtAccessPoint';
import { homeOf, keepDateFormat } from '@/screens/account/openHome';
import { checkVersion } from './checkVersion';

/** The pages that a session opens with, the one in front last. */
export type FirstPages = { name: string; params?: object }[];

const loading = { name: 'loading' };

/** The home of a stored session, or the login page. */
export async function sessionPages(): Promise<FirstPages> {
  const token = await StorageUtils.get(TOKEN).catch(() => null);
  if (typeof token !== 'string' || !token) return [loading, { name: 'login' }];
  userInfo.tokenVal = token;
  const detail = await StorageUtils.get('userDetail').catch(() => null);
  keepDateFormat(detail?.dateType);
  return [homeOf(detail?.userType)];
}

/** Where the user goes on; nowhere yet when a newer version is to be told of first. */
export async function firstPages(): Promise<FirstPages | undefined> {
  if (await isAtAccessPoint()) {
    return [loading, { name: 'directConnection/login', params: { from: 'loadingPage' } }];
  }
  return (await checkVersion()) ? undefined : sessionPages();
}
