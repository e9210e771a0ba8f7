import { View } from 'react-native';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { BatteryCharge } from './BatteryCharge';
import type { StationDeviceItem } from './stationDeviceItem';

type DevicePictureProps = Pick<StationDeviceItem, 'deviceType' | 'machineType' | 'status' | 'showSOC' | 'soc'>;

/** Signs and colours are those of stations. */
const signs: Record<string, string | undefined> = { NORMAL: 'ONLINE', FAULT: 'FAULT', STANDBY: 'standby' };
const looks: Record<string, { icon: string } | undefined> = DeviceTypeValue;

/** A device as drawn in lists, with its state and the charge of its battery. */
export function DevicePicture({ deviceType, machineType, status, showSOC, soc }: DevicePictureProps) {
  const look = looks[machineType === 'T9KF' ? 'CAPTURE_RODS' : deviceType];
  return (
    <View style={styles.picture}>
      <OdmIcon name={(look?.icon ?? '') as CustomIconName} size={74} />
      <View style={styles.status}>
        <StationStatePicture status={signs[status] ?? 'OFFLINE'} />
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
