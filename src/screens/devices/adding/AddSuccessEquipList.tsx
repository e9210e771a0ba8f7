import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { showToast } from '@/core/toast/Toast';
import { charsAt } from '@/device/identity/charsAt';
import { PendingList } from './PendingList';
import { useAddDevices } from './useAddDevices';
import { usePendingDevices } from './usePendingDevices';

/** The typed device and what was found beside it: the user ticks those that join the station. */
export default function AddSuccessEquipList() {
  const { t } = useI18nFormat();
  const { deviceList, ...station } = usePageParams('/station/device/addList');
  const { devices, toggle, rename } = usePendingDevices(deviceList);
  const [isBusy, add] = useAddDevices(station);

  const finish = () => {
    const chosen = devices.filter(({ checked }) => checked);
    const meter = devices.find(({ sn = '', meterType }) => charsAt(sn, 3, 13) === 'M1' && !meterType);
    if (!chosen.length) showToast(t('login.selectDevice'));
    else if (meter) void rename(meter);
    else add(chosen.map((device) => ({ ...device, type: null })));
  };

  return (
    <PendingList
      devices={devices}
      isBusy={isBusy}
      onFinish={finish}
      onRename={(device) => void rename(device)}
      onToggle={toggle}
    />
  );
}
