import { useHeader } from '@/components/header/useHeader';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getDeviceListByStationId } from '@/v1/api/device';
import { getStationInfoById } from '@/v1/api/station';
import { useSessionV1 } from '@/v1/core/session';
import { DeviceCard } from '@/v1/devices/DeviceCard';
import { openDeviceV1 } from '@/v1/devices/openDeviceV1';
import { AddButton } from '@/v1/kit/AddButton';
import { ListV1 } from '@/v1/kit/ListV1';
import { maySaveStation, stationActions } from '@/v1/stations/stationRights';
import { startWizard } from '@/v1/wizard/run';
import { useOfStation } from '../stations/useOfStation';

const here = '/pages/station/stationDetails/deviceList';

/** The devices of a station. */
export default function StationDeviceList() {
  const { stationInfo, previousRoute } = usePageParams(here);
  const { stationId, stationName, share: isShared } = stationInfo;
  const { t } = useI18nFormat();
  const { user, isFull } = useSessionV1();
  const mayAdd = isFull && !!stationId && maySaveStation(user) && stationActions(user, stationInfo).includes('edit');
  const devices = useFetched(String(stationId), async () => (stationId ? getDeviceListByStationId({ stationId }) : []));
  // Devices tell the name that their station has by now.
  const station = useOfStation(devices.state === 'empty' ? stationId : undefined, getStationInfoById);
  useHeader({ title: devices.value?.[0]?.stationName || station.value?.name || stationName });
  useOnBackPress(previousRoute ? () => returnTo(previousRoute) : undefined);

  return (
    <ListV1
      list={devices}
      keyOf={({ id }) => id}
      button={
        mayAdd && (
          <AddButton label={t('addDevice')} onPress={() => startWizard('addDeviceInStation', here, { stationId })} />
        )
      }
    >
      {(device) => (
        <DeviceCard
          device={device}
          isShared={isShared}
          open={() => openDeviceV1(device, here, stationInfo)}
          onGone={devices.reload}
        />
      )}
    </ListV1>
  );
}
