import { OwnerGetDeviceList } from '@/api/deviceApi';
import { patience } from '@/api/patience';
import { getDeviceList } from '@/api/stationApi';
import type { DeviceRecord } from '@/api/types';
import { store } from '@/core/store/store';

/** The devices in a station: they tell what became of a request whose reply was lost. */
export function stationDevices(stationId: string): Promise<DeviceRecord[]> {
  const all = { stationId, nameSnSearchFilter: '' };
  return store.getState().app.appUserInfo.userType === 'OWNER'
    ? OwnerGetDeviceList({ ...all, deviceTypes: [], inverterStatusEnums: [] }, patience)
    : getDeviceList({ ...all, deviceTypes: '', inverterStatusEnums: '' }, patience);
}
