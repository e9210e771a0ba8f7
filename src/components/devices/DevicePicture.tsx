import { View } from 'react-native';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue, StatusIcon } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { BatteryCharge } from './BatteryCharge';
import type { StationDeviceItem } from './stationDeviceItem';

type DevicePictureProps = Pick<StationDeviceItem, 'deviceType' | 'machineType' | 'status' | 'showSOC' | 'soc'>;

const colors: Record<string, string | undefined> = StatusIcon;
const looks: Record<string, { icon: string } | undefined> = DeviceTypeValue;

/** A device as drawn in lists, with its state and the charge of its battery. */
export function DevicePicture({ deviceType, machineType, status, showSOC, soc }: DevicePictureProps) {
  const look = looks[machineType === 'T9KF' ? 'CAPTURE_RODS' : deviceType];
  return (
    <View style={styles.picture}>
      <OdmIcon name={(look?.icon ?? '') as CustomIconName} size={74} />
      <View style={styles.status}>
        <CustomIcon name="icon_app_plantsstatus_18" size={14} color={colors[status] ?? StatusIcon.OFFLINE} />
      </View>
      {showSOC && <BatteryCharge soc={soc} style={styles.charge} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  picture: { width: 80, alignItems: 'center' },
  status: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: ink.paper,
  },
  charge: { marginTop: 4 },
});
