import { CustomIcon } from '@/components/icons/CustomIcon';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import type { StationInfoV1 } from '@/core/navigation/params/v1/stations';
import { usePageParams } from '@/core/navigation/usePageParams';
import { isGridInverter, isStorageInverter } from '@/device/identity/deviceSnRules';
import { getDeviceListBySN, getSubDeviceList, type RelateDevices, type SubDeviceV1 } from '@/v1/api/device';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { DeviceSigns } from '@/v1/devices/DeviceSigns';
import { deviceLabelV1 } from '@/v1/devices/deviceLabelV1';
import { openDeviceV1 } from '@/v1/devices/openDeviceV1';
import { useDeviceActions } from '@/v1/devices/useDeviceActions';
import { useNavBar } from '@/v1/devices/useNavBar';
import { FootV1 } from '@/v1/kit/FootV1';
import { ListV1 } from '@/v1/kit/ListV1';
import { tell } from '@/v1/kit/questions';
import { RecordCard } from '@/v1/kit/RecordCard';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { startWizard } from '@/v1/wizard/run';

const here = '/pages/station/deviceDetails/subDeviceList';

/** Its id in this list is not that of the device, and its kind stands in its serial number alone. */
const recordOf = (
  { id, deviceId = id, sn, status, deviceName, model }: SubDeviceV1,
  { stationId }: DeviceRecordV1,
): DeviceRecordV1 => ({
  id: deviceId,
  deviceSn: sn,
  deviceName,
  deviceType: isGridInverter(sn) ? 1 : isStorageInverter(sn) ? 2 : undefined,
  deviceStatus: status,
  masterOrSlave: 0,
  modelType: model,
  stationId,
});

/** The devices that hang on a smart device. */
export default function SubDeviceList() {
  const { deviceInfo, stationInfo } = usePageParams(here);
  useNavBar({ deviceInfo, stationInfo });
  const { id, deviceId = id } = deviceInfo;
  const isOwn = !stationInfo?.share;
  const hasActions = useSessionV1().isFull && isOwn;
  const devices = useFetched(String(deviceId), () => getSubDeviceList({ id: deviceId }));
  useRegularRefresh(() => void devices.reload(), true, 60_000);

  return (
    <>
      <ListV1 list={devices} keyOf={({ id }) => id}>
        {(device) => (
          <SubDevice
            device={device}
            smartDevice={deviceInfo}
            hasActions={hasActions}
            stationInfo={stationInfo}
            onGone={devices.reload}
          />
        )}
      </ListV1>
      {/* Offered also where other pages only show. */}
      {isOwn && !!deviceInfo.deviceSn && <FindDevices smartDevice={deviceInfo} />}
    </>
  );
}

interface SubDeviceProps {
  device: SubDeviceV1;
  /** On which it hangs. */
  smartDevice: DeviceRecordV1;
  /** It can be edited and deleted. */
  hasActions: boolean;
  stationInfo?: StationInfoV1;
  onGone: () => void;
}

function SubDevice({ device, smartDevice, hasActions, stationInfo, onGone }: SubDeviceProps) {
  const { t } = useI18nFormat();
  const record = recordOf(device, smartDevice);
  const { edit, remove } = useDeviceActions(record, onGone);
  const label = deviceLabelV1(record);

  return (
    <RecordCard
      title={device.sn}
      mark={<DeviceSigns deviceStatus={device.status} />}
      rows={[
        { label: t('deviceName'), value: device.deviceName },
        { label: t('deviceType'), value: device.type },
        { label: t('deviceModel'), value: device.model },
      ]}
      open={() => openDeviceV1(record, here, stationInfo)}
    >
      {hasActions && (
        <>
          <CustomIcon
            name="bianji"
            color={themeV1.buttonColor}
            aria-label={`${t('editDevice')}: ${label}`}
            onPress={edit}
          />
          <CustomIcon
            name="icon_app_delete_24"
            color={themeV1.buttonColor}
            aria-label={`${t('delete.device')}: ${label}`}
            onPress={remove}
          />
        </>
      )}
    </RecordCard>
  );
}

/** Looks for devices that hang on it but are in no station yet, and lets the user add them. */
function FindDevices({ smartDevice: { deviceSn, stationId } }: { smartDevice: DeviceRecordV1 }) {
  const { t } = useI18nFormat();
  const { mayChange } = useRoleType();
  const [isBusy, submit] = useSubmit();
  const find = async () => {
    if (!mayChange) return tell(t('remind'), t('noAuthor'));
    let reply: RelateDevices | null | undefined;
    const isHere = await submit(async () => {
      reply = await getDeviceListBySN({ sn: deviceSn });
    });
    if (!isHere || !reply) return;
    const isNew = reply.deviceInstallList?.some(({ install }) => !install);
    if (isNew) startWizard('addSubDevice', here, { stationId, querySn: deviceSn });
    else await tell(t('remind'), t('hasNotNewDevice'));
  };
  return (
    <FootV1>
      <TButtonV1 title={t('checkDeviceNotAdd')} loading={isBusy} onPress={find} />
    </FootV1>
  );
}
