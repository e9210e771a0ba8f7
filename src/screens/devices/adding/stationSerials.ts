import { OwnerGetDeviceList } from '@/api/deviceApi';
import { getDeviceList } from '@/api/stationApi';
import { store } from '@/core/store/store';

/** The serial numbers in a station: they tell what became of a request whose reply was lost. */
export async function stationSerials(stationId: string): Promise<string[]> {
  const all = { stationId, nameSnSearchFilter: '' };
  const devices =
    store.getState().app.appUserInfo.userType === 'OWNER'
      ? await OwnerGetDeviceList({ ...all, deviceTypes: [], inverterStatusEnums: [] })
      : await getDeviceList({ ...all, deviceTypes: '', inverterStatusEnums: '' });
  return devices.map(({ sn }) => sn);
}
