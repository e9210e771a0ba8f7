import { useState } from 'react';
import { deleteDevice, getDeviceList, getOwnerStationDetail, getStationCurrentInfo } from '@/api/ownerStationApi';
import { DeleteDeviceDialog } from '@/components/devices/DeleteDeviceDialog';
import { DeviceListItem } from '@/components/devices/DeviceListItem';
import { DeviceRows } from '@/components/devices/DeviceRows';
import type { StationDeviceItem } from '@/components/devices/stationDeviceItem';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { RefreshView } from '@/components/kit/RefreshView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { AddDeviceMenu } from '../shared/AddDeviceMenu';
import { FirmwarePrompt } from '../shared/FirmwarePrompt';
import { useStationDate } from '../shared/useStationDate';
import { useStationDevices } from '../shared/useStationDevices';
import { StationTitle } from './StationTitle';
import { useMyStations } from './useMyStations';

const getDevices = (stationId: string) =>
  getDeviceList({ stationId, deviceTypes: [], inverterStatusEnums: [], nameSnSearchFilter: '' });

/** The devices of the station in view; those of a station that somebody shares can only be looked at. */
export default function OwnerDeviceList() {
  const { t } = useI18nFormat();
  const stationId = useStore(({ user }) => user.ownerSelectStation.id);
  const station = { stationId: stationId ?? '' };
  const key = stationId ?? null;
  const stations = useMyStations();
  const detail = useFetched(key, () => getOwnerStationDetail(station));
  const header = useFetched(key, () => getStationCurrentInfo(station));
  const devices = useStationDevices(stationId, getDevices);
  const [isAdding, setAdding] = useState(false);
  const [deleted, setDeleted] = useState<StationDeviceItem>();
  useStationDate(station.stationId, header.value);

  // Until the cloud has told, nothing of the station can be changed.
  const isOwn = detail.value !== undefined && !detail.value?.isShared;
  const add = () => setAdding(true);
  useHeader({
    right: isOwn && <HeaderButton icon="icon_app_add_24" label={t('overView.addEquipment')} onPress={add} />,
  });

  const isKnown = detail.state !== 'loading';
  const reloadAll = async () => {
    await Promise.all([stations, detail, header, devices].map(({ reload }) => reload()));
  };
  const shown = isOwn ? devices.rows : devices.rows.filter(({ deviceType }) => deviceType !== 'CHARGING_STATION');

  return (
    <>
      <StationTitle stations={stations.value} />
      <RefreshView onRefresh={reloadAll}>
        <DeviceRows
          rows={isKnown ? shown : []}
          isLoading={stationId ? devices.isLoading || !isKnown : stations.state === 'loading'}
          hasFailed={devices.hasFailed || [stations, detail].some(({ state }) => state === 'problem')}
          reload={reloadAll}
          renderRow={(device) => (
            <DeviceListItem data={device} stationId={stationId} isShare={!isOwn} onDelete={setDeleted} />
          )}
        />
      </RefreshView>
      <DeleteDeviceDialog
        device={deleted}
        stationId={stationId}
        deleteDevice={deleteDevice}
        onDeleted={() => void devices.reload()}
        onClose={() => setDeleted(undefined)}
      />
      {stationId && isOwn && (
        <>
          <AddDeviceMenu
            stationId={stationId}
            deviceNum={devices.rows.length}
            from="owner/device"
            visible={isAdding}
            onClose={() => setAdding(false)}
          />
          <FirmwarePrompt stationId={stationId} routeName="owner/device" />
        </>
      )}
    </>
  );
}
