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

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Copies the stored session into the store. */
export async function updateAppStore(): Promise<void> {
  const stored = await StorageUtils.getAll();
  if (!stored) return;
  store.dispatch(simpleActions.setAppUserInfo(stored.userDetail ?? {}));
  store.dispatch(updatePermissions(stored.permission ?? {}));
  store.dispatch(simpleActions.setDownloadUrl(stored.downloadUrl ?? {}));
  store.dispatch(simpleActions.setLoginUserType(textOf(stored.loginUserType)));
  store.dispatch(simpleActions.setToken(textOf(stored.token)));
  // Before the first start has stored the lists, those that are being loaded stand.
  if (stored.stationType) store.dispatch(updateStationTypeList(stored.stationType));
  if (stored.country) store.dispatch(updateCountryList(stored.country));
  if (stored.currency) store.dispatch(updateCurrencyList(stored.currency));
  if (stored.timeZone) store.dispatch(updatetimeZoneList(stored.timeZone));
}
