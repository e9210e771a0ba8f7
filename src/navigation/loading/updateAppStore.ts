import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import {
  updateCountryList,
  updateCurrencyList,
  updateStationTypeList,
  updatetimeZoneList,
} from '@/core/store/slices/commonSlice';
import { store } from '@/core/store/store';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Copies the stored session into the store. */
export async function updateAppStore(): Promise<void> {
  const stored = await StorageUtils.getAll();
  if (!stored) return;
  store.dispatch(simpleActions.setAppUserInfo(stored.userDetail ?? {}));
  store.dispatch(simpleActions.setDownloadUrl(stored.downloadUrl ?? {}));
  store.dispatch(simpleActions.setLoginUserType(textOf(stored.loginUserType)));
  store.dispatch(simpleActions.setToken(textOf(stored.token)));
  store.dispatch(updateStationTypeList(stored.stationType ?? []));
  store.dispatch(updateCountryList(stored.country ?? []));
  store.dispatch(updateCurrencyList(stored.currency ?? []));
  store.dispatch(updatetimeZoneList(stored.timeZone ?? []));
}
