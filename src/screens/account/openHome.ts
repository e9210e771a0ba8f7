import { MonthType, UserType } from '@/api/apiConstants';
import { getUserPermission } from '@/api/thunks/userThunks';
import { getUserInfo } from '@/api/userApi';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { openSession } from '@/core/navigation/rootNavigation';
import { StorageUtils, userInfo } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import type { UserDetail } from '@/core/store/types';
import { createLog } from '@/platform/log';

const log = createLog('openHome');

const DEFAULT_DATE_TYPE = 'YYYY.MM.DD';

/** The user's date pattern, from the key of a date format such as "user.dateFormat.DD.MM.YYYY.3". */
function datePatternOf(dateFormat?: string | null): string {
  const pattern = String(dateFormat ?? '')
    .slice(0, -2)
    .slice(-10);
  return pattern in MonthType ? pattern : DEFAULT_DATE_TYPE;
}

/** Makes all pages write dates in this way. */
export function keepDateFormat(dateFormat?: string | null): void {
  userInfo.dateType = datePatternOf(dateFormat);
  store.dispatch(simpleActions.setDateType(userInfo.dateType));
}

/** The first page of a user of this type; without a known type, the login page. */
export function homeOf(userType: string | undefined): { name: string; params?: object } {
  if (userType === UserType.owner) {
    return { name: 'owner', params: { screen: 'owner', params: { screen: 'owner/overview' } } };
  }
  if (userType === UserType.distributor || userType === UserType.plant) {
    return { name: 'distributor', params: { screen: 'distributor/station' } };
  }
  return { name: 'login' };
}

/** Shows the first page of a user of this type in place of everything before. */
export function showHome(userType: string | undefined): void {
  const { name, params } = homeOf(userType);
  openSession(name, params);
}

/** The steps of the first-login wizard that a user has still to take. */
export function wizardParams({
  systemSettings,
  password,
}: Pick<UserDetail, 'systemSettings' | 'password'>): RouteParams['systemBoot'] | null {
  // What the cloud doesn't tell is not asked for again.
  if (typeof systemSettings !== 'boolean' || typeof password !== 'boolean') return null;
  if (systemSettings && password) return null;
  return { step: systemSettings ? 2 : 1, isOwner: password };
}

/** Takes a user's detail over into the store, the session and the storage. */
export async function keepUserDetail(detail: UserDetail): Promise<void> {
  if (detail.dateType || !userInfo.dateType) keepDateFormat(detail.dateType);
  store.dispatch(simpleActions.setAppUserInfo(detail));
  await StorageUtils.add('userDetail', detail).catch(() => log.warn('The user detail could not be stored.'));
}

/** Fetches what may have changed since a stored session was last open. */
export function refreshSession(): void {
  // What was known stays.
  store.dispatch(getUserPermission()).catch(() => {});
  const { userType } = store.getState().app.appUserInfo;
  void getUserInfo().then(async (detail) => {
    if (!detail) return;
    await keepUserDetail(detail);
    const wizard = wizardParams(detail);
    if (wizard) openSession('systemBoot', wizard);
    // In a browser the stored user may be that of another tab.
    else if (userType && homeOf(detail.userType).name !== homeOf(userType).name) showHome(detail.userType);
  });
}
