import { StorageUtils } from '@/core/session/StorageUtils';
import {
  updateCountryList,
  updateCurrencyList,
  updateStationTypeList,
  updatetimeZoneList,
} from '@/core/store/slices/commonSlice';
import type { AppDispatch } from '@/core/store/store';
import type { OptionItem } from '@/core/store/types';
import { createLog } from '@/platform/log';
import { getCountryList, getCurrencyList, getStationType, getTimeZoneList } from '../commonApi';

const log = createLog('commonThunks');

interface ListEntry {
  k: string;
  v: string;
}

/** A thunk that puts a common list into the store, and into storage for the next start. */
const listThunk =
  (request: () => Promise<ListEntry[]>, update: (list: OptionItem[]) => Parameters<AppDispatch>[0], key: string) =>
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      const list = (await request()).map(({ k, v }) => ({ value: k, text: v }));
      dispatch(update(list));
      await StorageUtils.add(key, list);
    } catch (error) {
      log.warn(`The list "${key}" could not be loaded:`, error);
    }
  };

export const getStationTypeListData = listThunk(getStationType, updateStationTypeList, 'stationType');
export const getCoutryListData = listThunk(getCountryList, updateCountryList, 'country');
export const getCurrencyListData = listThunk(getCurrencyList, updateCurrencyList, 'currency');
export const getTimeZoneListData = listThunk(getTimeZoneList, updatetimeZoneList, 'timeZone');

export const loadCommom = () => (dispatch: AppDispatch) => {
  for (const load of [getStationTypeListData, getCoutryListData, getCurrencyListData, getTimeZoneListData]) {
    void dispatch(load());
  }
};
