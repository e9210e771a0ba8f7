import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { getBaseDeviceList } from '@/v1/api/device';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { DeviceCard } from '@/v1/devices/DeviceCard';
import { openDeviceV1 } from '@/v1/devices/openDeviceV1';
import { AddButton } from '@/v1/kit/AddButton';
import { ListV1 } from '@/v1/kit/ListV1';
import { startWizard } from '@/v1/wizard/run';
import { useGrowingList } from './useGrowingList';
import { useMonitorSearch } from './useMonitorSearch';

const here = '/pages/station/deviceMonitor';

/** All devices that the user may see. */
export default function DeviceMonitor() {
  const { t } = useI18nFormat();
  const { user, org, isFull } = useSessionV1();
  const { isOwnerUser, isDemoUser, isVisitor } = useRoleType();
  const { search, filter } = useMonitorSearch('device', `SN / ${t('deviceName')}`);
  const whose = isOwnerUser ? { email: user.email } : { orgId: org.id };
  const query = { stationId: '', modelType: '', deviceTypeName: '', snOrName: search, ...whose, ...filter };
  const devices = useGrowingList(JSON.stringify(query), (pageSize) =>
    getBaseDeviceList({ pageNum: 1, pageSize, ...query }),
  );

  return (
    <ListV1
      list={devices}
      keyOf={({ id }) => id}
      button={
        isFull &&
        !isDemoUser &&
        !isVisitor && <AddButton label={t('addDevice')} onPress={() => startWizard('addDevice', here)} />
      }
    >
      {(device) => <DeviceCard device={device} open={() => openDeviceV1(device, here)} onGone={devices.reload} />}
    </ListV1>
  );
}
