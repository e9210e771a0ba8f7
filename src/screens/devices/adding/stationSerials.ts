import { OwnerGetDeviceList } from '@/api/deviceApi';
import { getDeviceList } from '@/api/stationApi';
import { store } from '@/core/store/store';

// Users wait for this with a page that they can't leave.
const patience = { timeout: 10_000, retry: 0 };

/** The serial numbers in a station: they tell what became of a request whose reply was lost. */
export async function stationSerials(stationId: string): Promise<string[]> {
  const all = { stationId, nameSnSearchFilter: '' };
  const devices =
    store.getState().app.appUserInfo.userType === 'OWNER'
      ? await OwnerGetDeviceList({ ...all, deviceTypes: [], inverterStatusEnums: [] }, patience)
      : await getDeviceList({ ...all, deviceTypes: '', inverterStatusEnums: '' }, patience);
  return devices.map(({ sn }) => sn);
}
