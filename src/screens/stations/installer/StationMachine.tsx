import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { deleteDevice, getDeviceList } from '@/api/stationApi';
import { DeleteDeviceDialog } from '@/components/devices/DeleteDeviceDialog';
import { DeviceListItem } from '@/components/devices/DeviceListItem';
import { DeviceRows } from '@/components/devices/DeviceRows';
import { deviceLabel } from '@/components/devices/deviceLabel';
import { RemoteSettingsNotice } from '@/components/devices/RemoteSettingsNotice';
import type { StationDeviceItem } from '@/components/devices/stationDeviceItem';
import { useRemoteSettings } from '@/components/devices/useRemoteSettings';
import { MessageBox } from '@/components/forms/MessageBox';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useTabHeader } from '@/components/header/useTabHeader';
import { RefreshView } from '@/components/kit/RefreshView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { AddDeviceMenu } from '../shared/AddDeviceMenu';
import { FirmwarePrompt } from '../shared/FirmwarePrompt';
import { useStationDevices } from '../shared/useStationDevices';

const ROUTE = '/distributor/station/devices';

const getDevices = (stationId: string) =>
  getDeviceList({ deviceTypes: '', inverterStatusEnums: '', stationId, nameSnSearchFilter: '' });

/** The devices of a station, for the installer who sets them up. */
export default function StationMachine() {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const { id: stationId } = usePageParams(ROUTE);
  const { rows, isLoading, hasFailed, reload } = useStationDevices(stationId, getDevices);
  const remote = useRemoteSettings();
  const [isAdding, setAdding] = useState(false);
  const [replaced, setReplaced] = useState<StationDeviceItem>();
  const [deleted, setDeleted] = useState<StationDeviceItem>();

  useTabHeader({
    right: <HeaderButton icon="icon_app_add_24" label={t('overView.addEquipment')} onPress={() => setAdding(true)} />,
  });

  return (
    <>
      <RefreshView onRefresh={reload}>
        <DeviceRows
          rows={rows}
          isLoading={isLoading}
          hasFailed={hasFailed}
          reload={reload}
          renderRow={(device) => (
            <DeviceListItem
              data={device}
              stationId={stationId}
              onSlider={remote.open}
              onSwap={setReplaced}
              onDelete={setDeleted}
            />
          )}
        />
      </RefreshView>
      <RemoteSettingsNotice {...remote} />
      <MessageBox
        visible={!!replaced}
        message={replaced && `${deviceLabel(replaced)}\n\n${t('device.messageText')}`}
        onClose={() => setReplaced(undefined)}
        onConfirm={() => navigate('/station/device/swap', { ...replaced, stationId })}
      />
      <DeleteDeviceDialog
        device={deleted}
        stationId={stationId}
        deleteDevice={deleteDevice}
        onDeleted={() => void reload()}
        onClose={() => setDeleted(undefined)}
      />
      <AddDeviceMenu
        stationId={stationId}
        deviceNum={rows.length}
        from={ROUTE}
        visible={isFocused && isAdding}
        onClose={() => setAdding(false)}
      />
      <FirmwarePrompt stationId={stationId} routeName={ROUTE} onEveryVisit />
    </>
  );
}
