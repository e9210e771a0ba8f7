import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import {
  updateCountryList,
  updateCurrencyList,
  updateStationTypeList,
  updatetimeZoneList,
} from '@/core/store/slices/commonSlice';
import { updatePermissions } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';

// What is damaged comes as a text, and counts as not there.
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const recordOf = (value: unknown) => (typeof value === 'object' && value ? value : {});

/** Copies the stored session into the store. */
export async function updateAppStore(): Promise<void> {
  const stored = await StorageUtils.getAll();
  if (!stored) return;
  store.dispatch(simpleActions.setAppUserInfo(recordOf(stored.userDetail)));
  store.dispatch(updatePermissions(recordOf(stored.permission)));
  store.dispatch(simpleActions.setDownloadUrl(recordOf(stored.downloadUrl)));
  store.dispatch(simpleActions.setLoginUserType(textOf(stored.loginUserType)));
  store.dispatch(simpleActions.setToken(textOf(stored.token)));
  // Before the first start has stored the lists, those that are being loaded stand.
  if (Array.isArray(stored.stationType)) store.dispatch(updateStationTypeList(stored.stationType));
  if (Array.isArray(stored.country)) store.dispatch(updateCountryList(stored.country));
  if (Array.isArray(stored.currency)) store.dispatch(updateCurrencyList(stored.currency));
  if (Array.isArray(stored.timeZone)) store.dispatch(updatetimeZoneList(stored.timeZone));
}
