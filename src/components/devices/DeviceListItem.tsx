import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { IconChange } from '@/components/icons/svgIcons';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { PressArea } from '@/components/kit/PressArea';
import { TouchWithRoleControl } from '@/components/role/TouchWithRoleControl';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { DevicePicture } from './DevicePicture';
import { deviceLabel } from './deviceLabel';
import { deviceStates } from './deviceStates';
import { openDevice } from './openDevice';
import type { StationDeviceItem } from './stationDeviceItem';

interface DeviceListItemProps {
  data: StationDeviceItem;
  /** For a user who may only look: the row offers no operations. */
  isShare?: boolean;
  stationId?: string;
  /** Opens the parameters of the device. */
  onSlider?: (device: StationDeviceItem) => void;
  /** Starts its replacement. */
  onSwap?: (device: StationDeviceItem) => void;
  onDelete?: (device: StationDeviceItem) => void;
}

const producers = ['GRID_INVERTER', 'STORAGE_INVERTER', 'DIESEL_GENERATOR'];
const inverters = ['GRID_INVERTER', 'STORAGE_INVERTER'];

function powerLabel({ deviceType, meterType }: StationDeviceItem): TextKey {
  if (deviceType === 'CHARGING_STATION') return 'charging.power';
  if (deviceType === 'SMART_DEVICE_METER' && meterType === 'tripartiteMeter') return 'device.threePartPower';
  if (deviceType === 'SMART_DEVICE_METER' && meterType === 'onlineMeter') return 'device.gridPower';
  return 'device.currentPower';
}

/** A device in a list; a press opens its own pages. */
export const DeviceListItem = memo(function DeviceListItem({
  data,
  isShare = false,
  ...operations
}: DeviceListItemProps) {
  const { t } = useI18nFormat();
  const [isExplaining, setExplaining] = useState(false);
  const { name, sn, deviceType, machineType, mark, power, generation, unkow18012, cpCommFault } = data;
  const title = name || (deviceType === 'DIESEL_GENERATOR' ? deviceLabel(data) : '');
  const state = deviceStates[data.status];
  const isCharger = deviceType === 'CHARGING_STATION';
  const needsAttention = unkow18012 || (isCharger && cpCommFault);

  return (
    <View style={isShare && styles.shared}>
      <View style={styles.line}>
        <PressArea onPress={() => openDevice({ ...data, stationId: operations.stationId }, isShare)} style={styles.row}>
          <DevicePicture {...data} />
          <View style={styles.texts}>
            <View style={styles.head}>
              {!!mark && <Text style={[styles.mark, mark === 'S' && styles.follower]}>{mark}</Text>}
              <Text
                numberOfLines={2}
                aria-label={[title, state && t(state)].filter(Boolean).join(', ')}
                style={styles.name}
              >
                {title}
              </Text>
            </View>
            {!!sn && deviceType !== 'DIESEL_GENERATOR' && <Text style={styles.text}>{sn}</Text>}
            {!!power && deviceType !== 'SMART_DEVICE_COLLECTOR' && (
              <Text style={styles.text}>
                {t(powerLabel(data))} <NumberFormatter value={power} />
              </Text>
            )}
            {!!generation && producers.includes(deviceType) && (
              <Text style={styles.text}>
                {t('device.todayGe')} <NumberFormatter value={generation} />
              </Text>
            )}
            {!!machineType && <Text style={styles.text}>{machineType}</Text>}
          </View>
        </PressArea>
        {needsAttention && (
          <CustomIcon
            name="warning-filling"
            size={18}
            color={ink.warning}
            aria-label={t('base.tip')}
            onPress={() => setExplaining(true)}
            style={styles.attention}
          />
        )}
      </View>
      {!isShare && <Operations data={data} {...operations} />}
      <RemindModal
        visible={isExplaining}
        title={t('base.tip')}
        content={t(isCharger ? 'warn.chargingCanAbnormal' : 'warn.canAbnormal')}
        onBackdropPress={() => setExplaining(false)}
      />
    </View>
  );
});

function Operations({ data, stationId, onSlider, onSwap, onDelete }: Omit<DeviceListItemProps, 'isShare'>) {
  const { t } = useI18nFormat();
  const { userType, roleType = '' } = useStore(({ app }) => app.appUserInfo);
  const { deviceType, machineType, status } = data;
  const named = (action: TextKey) => `${t(action)}: ${data.name || deviceLabel(data)}`;
  const hasParameters = deviceType !== 'CHARGING_STATION' && machineType !== 'T9KF';
  const isReplaceable =
    inverters.includes(deviceType) && status === 'OFFLINE' && !['OWNER', 'VISITOR', 'DEMO'].includes(roleType);
  const edit = () =>
    deviceType === 'DIESEL_GENERATOR'
      ? navigate('/station/device/addDg', { ...data, stationId, type: 'edit' })
      : navigate('/station/device/edit', { ...data, stationId });

  return (
    <View style={[styles.operations, userType !== 'OWNER' && styles.indented]}>
      {onSlider && hasParameters && (
        <TouchWithRoleControl
          action="device_setting"
          noDisable
          aria-label={named('owner.paramsSetting')}
          onPress={() => onSlider(data)}
          shade="icon"
          style={styles.operation}
        >
          <CustomIcon name="icon_app_slider_24" color={appTheme.buttonColor} />
        </TouchWithRoleControl>
      )}
      <TouchWithRoleControl
        action="device_edit"
        noDisable
        aria-label={named('device.edit')}
        onPress={edit}
        shade="icon"
        style={styles.operation}
      >
        <CustomIcon name="bianji" color={appTheme.buttonColor} />
      </TouchWithRoleControl>
      {onSwap && isReplaceable && (
        <PressArea
          aria-label={named('device.replace')}
          onPress={() => onSwap(data)}
          shade="icon"
          style={styles.operation}
        >
          <IconChange />
        </PressArea>
      )}
      <TouchWithRoleControl
        action="device_delete"
        aria-label={named('delete.device')}
        onPress={() => onDelete?.(data)}
        shade="icon"
        style={styles.operation}
      >
        <CustomIcon name="icon_app_delete_24" color={appTheme.buttonColor} />
      </TouchWithRoleControl>
    </View>
  );
}

const styles = myStyleSheet.create({
  shared: { paddingBottom: 16 },
  line: { flexDirection: 'row' },
  row: { flex: 1, flexDirection: 'row', gap: 16, paddingTop: 16 },
  attention: { marginTop: 18, marginLeft: 8 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: {
    width: 20,
    borderWidth: 1,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: ink.violet,
    borderColor: '#676CC480',
    backgroundColor: '#676CC41A',
  },
  follower: { color: ink.berry, borderColor: '#8B507E80', backgroundColor: '#8B507E1A' },
  // Browsers let no text be narrower than its longest word otherwise.
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
  operations: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -10 },
  indented: { marginRight: 6 },
  operation: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
