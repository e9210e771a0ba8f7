import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsGuest } from '@/components/devices/useIsGuest';
import { useRemoteSettings } from '@/components/devices/useRemoteSettings';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useTabHeader } from '@/components/header/useTabHeader';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceParams } from '@/core/navigation/params/station';
import { selectedDevice } from '@/core/session/sessionGlobals';

/** The header of a device's first tab, with the way to its parameters. Gives how that way goes. */
export function useLiveHeader(device: DeviceParams, deviceType = device.deviceType) {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const { open, ...progress } = useRemoteSettings();
  const { sn, name, stationId } = device;
  const isGuest = useIsGuest(device.isShare === undefined ? stationId : undefined);

  // The tabs beside this one show the device in view, which another device opened from here has replaced.
  useEffect(() => {
    if (isFocused) Object.assign(selectedDevice, { sn, name, stationId });
  }, [isFocused, sn, name, stationId]);

  const { isShare, id, ...others } = device;
  const target = { ...others, deviceType, deviceId: id, deviceName: name };
  useTabHeader({
    title: name || sn,
    right: !isShare && isGuest === false && (
      <HeaderButton
        icon="icon_app_station-setting_24"
        label={t('paramsControll.parameterSetting')}
        action="device_setting"
        noDisable
        onPress={() => void open(target)}
      />
    ),
  });

  return progress;
}
