import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import {
  deleteDevice,
  getDeviceList,
  getOwnerStationDetail,
  getStationCurrentInfo,
  getStationList,
} from '@/api/ownerStationApi';
import RefreshView from '@/components/kit/RefreshView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { AddDeviceMenu } from '../shared/AddDeviceMenu';
import { DeleteDeviceDialog } from '../shared/DeleteDeviceDialog';
import { DeviceListItem } from '../shared/DeviceListItem';
import { DeviceRows } from '../shared/DeviceRows';
import { FirmwarePrompt } from '../shared/FirmwarePrompt';
import { HeaderAddButton } from '../shared/HeaderAddButton';
import type { StationDeviceItem } from '../shared/stationDeviceItem';
import { useStationDate } from '../shared/useStationDate';
import { useStationDevices } from '../shared/useStationDevices';
import { StationTitle } from './StationTitle';

const getDevices = (stationId: string) =>
  getDeviceList({ stationId, deviceTypes: [], inverterStatusEnums: [], nameSnSearchFilter: '' });

/** The devices of the station in view; those of a station that somebody shares can only be looked at. */
export default function OwnerDeviceList() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const stationId = useStore(({ user }) => user.ownerSelectStation.id);
  const station = { stationId: stationId ?? '' };
  const key = stationId ?? null;
  const stations = useFetched(`stations beside ${stationId}`, () => getStationList({ searchFilter: '' }));
  const detail = useFetched(key, () => getOwnerStationDetail(station));
  const header = useFetched(key, () => getStationCurrentInfo(station));
  const { rows, isLoading, hasFailed, reload } = useStationDevices(stationId, getDevices);
  const [isAdding, setAdding] = useState(false);
  const [deleted, setDeleted] = useState<StationDeviceItem>();
  useStationDate(header.value);

  // Until the cloud has told, nothing of the station can be changed.
  const isOwn = detail.value !== undefined && !detail.value?.isShared;
  useLayoutEffect(() => {
    const label = t('overView.addEquipment');
    navigation.setOptions({
      headerRight: isOwn ? () => <HeaderAddButton aria-label={label} onPress={() => setAdding(true)} /> : undefined,
    });
  }, [navigation, isOwn, t]);

  const isKnown = detail.state !== 'loading';
  const shown = isOwn ? rows : rows.filter(({ deviceType }) => deviceType !== 'CHARGING_STATION');

  return (
    <>
      <StationTitle stations={stations.value} />
      <RefreshView onRefresh={() => void reload()}>
        <DeviceRows
          rows={isKnown ? shown : []}
          isLoading={!!stationId && (isLoading || !isKnown)}
          hasFailed={hasFailed}
          onRetry={() => void reload()}
          renderRow={(device) => (
            <DeviceListItem data={device} stationId={stationId} isShare={!isOwn} onDelete={setDeleted} />
          )}
        />
      </RefreshView>
      <DeleteDeviceDialog
        device={deleted}
        deleteDevice={deleteDevice}
        onDeleted={() => void reload()}
        onClose={() => setDeleted(undefined)}
      />
      {stationId && isOwn && (
        <>
          <AddDeviceMenu
            stationId={stationId}
            deviceNum={rows.length}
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
