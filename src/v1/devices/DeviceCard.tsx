import { BatteryCharge } from '@/components/devices/BatteryCharge';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { useSessionV1 } from '../core/session';
import { RecordCard } from '../kit/RecordCard';
import { DeviceSigns } from './DeviceSigns';
import { deviceKinds, installPositions } from './deviceCodes';
import { deviceLabelV1 } from './deviceLabelV1';
import { openParameters } from './openParameters';
import { useDeviceActions } from './useDeviceActions';
import { useParamsAccess } from './useParamsAccess';

interface DeviceCardProps {
  device: DeviceRecordV1;
  /** On a station of somebody else's nothing is offered. */
  isShared?: boolean;
  open: () => void;
  onGone: () => void;
}

/** A device in a list, with what the user may do with it. */
export function DeviceCard({ device, isShared = false, open, onGone }: DeviceCardProps) {
  const { t } = useI18nFormat();
  const { isFull } = useSessionV1();
  const { edit, remove } = useDeviceActions(device, onGone);
  const hasParameters = useParamsAccess(isShared ? '' : device.deviceSn);
  const { deviceType, deviceSn, installPosition, soc } = device;
  const kind = deviceKinds[String(deviceType)];
  const position = installPositions.find((each) => each.id === installPosition);

  const hasCharge = !!String(soc ?? '');
  const label = deviceLabelV1(device);

  return (
    <RecordCard
      title={deviceSn}
      mark={<DeviceSigns {...device} />}
      open={open}
      rows={[
        { label: t('deviceName'), value: device.deviceName },
        { label: t('deviceType'), value: kind && t(kind.name) },
        { label: t('deviceModel'), value: device.modeltype ?? device.modelType },
        { label: t('communication'), value: device.communicationDesc ?? device.communicationmodeDesc },
        ...(deviceType === 6
          ? [{ label: t('installPosition'), value: position && t(position.name) }]
          : [
              { label: t('currentPower'), value: device.power, unit: 'kW' },
              { label: t('dailyGeneration'), value: device.dayElec, unit: 'kWh' },
            ]),
      ]}
    >
      {!isShared && (isFull || hasParameters || hasCharge) && (
        <>
          {hasCharge && <BatteryCharge soc={`${soc}%`} style={styles.charge} />}
          {isFull && (
            <CustomIcon
              name="bianji"
              color={themeV1.buttonColor}
              aria-label={`${t('editDevice')}: ${label}`}
              onPress={edit}
            />
          )}
          {hasParameters && (
            <CustomIcon
              name="icon_app_slider_24"
              color={themeV1.buttonColor}
              aria-label={`${t('paramsSetting')}: ${label}`}
              onPress={() => openParameters(device)}
            />
          )}
          {isFull && (
            <CustomIcon
              name="icon_app_delete_24"
              color={themeV1.buttonColor}
              aria-label={`${t('delete.device')}: ${label}`}
              onPress={remove}
            />
          )}
        </>
      )}
    </RecordCard>
  );
}

const styles = myStyleSheet.create({ charge: { marginRight: 'auto' } });
