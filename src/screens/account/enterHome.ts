import { UserType } from '@/api/apiConstants';
import apiRequest from '@/api/httpClient';
import { getUserPermission } from '@/api/thunks/userThunks';
import { API, getCustomSetting } from '@/api/userApi';
import { soon } from '@/core/fetch/soon';
import { session, userInfo } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import type { UserDetail } from '@/core/store/types';
import { createLog } from '@/platform/log';
import { keepDateFormat, keepUserDetail, showHome } from './openHome';

const log = createLog('enterHome');

/** The user's own settings, as the server keeps them. */
export async function fetchUserSetting(...options: Parameters<typeof getCustomSetting>) {
  const settings = await getCustomSetting(...options);
  return settings.find(({ businessId }) => businessId === 'user.setting')?.businessBodys;
}

/**
 * Fetches who the user is and what they may do, then shows their home in place of all pages before. The signal ends
 * with the page that wants it.
 */
export async function enterHome(signal?: AbortSignal): Promise<void> {
  const { signal: isOver } = session.end;
  const dateFormat = fetchUserSetting({ tellsLoss: true }).then(
    (setting) => setting && keepDateFormat(setting.dateFormat),
  );
  dateFormat.catch(() => log.warn('The date format stays as it is.'));

  const [detail] = await Promise.all([
    // Not by `getUserInfo`, which keeps to itself why there is no detail.
    apiRequest<UserDetail>({ url: API.userDetail }),
    // Until the lists are there nothing is restricted here; the server still refuses what the user may not do.
    soon(store.dispatch(getUserPermission())),
  ]);
  if (signal?.aborted || isOver.aborted) return;
  // The login has told it too.
  const told = detail.userType || userInfo.role;
  const userType = told === UserType.distributor || told === UserType.plant ? told : UserType.owner;
  await keepUserDetail({ ...detail, userType });
  showHome(userType);
}
