import { Text, View } from 'react-native';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue, StatusIcon } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import type { StationDeviceItem } from './stationDeviceItem';

type DevicePictureProps = Pick<StationDeviceItem, 'deviceType' | 'machineType' | 'status' | 'showSOC' | 'soc'>;

const colors: Record<string, string | undefined> = StatusIcon;
const looks: Record<string, { icon: string } | undefined> = DeviceTypeValue;

/** A device as drawn in lists, with its state and the charge of its battery. */
export function DevicePicture({ deviceType, machineType, status, showSOC, soc }: DevicePictureProps) {
  const look = looks[machineType === 'T9KF' ? 'CAPTURE_RODS' : deviceType];
  const charge = Math.min(100, Number.parseFloat(String(soc ?? 0)) || 0);
  return (
    <View style={styles.picture}>
      <OdmIcon name={(look?.icon ?? '') as CustomIconName} size={74} />
      <View style={styles.status}>
        <CustomIcon name="icon_app_plantsstatus_18" size={14} color={colors[status] ?? StatusIcon.OFFLINE} />
      </View>
      {showSOC && (
        <View style={styles.charge}>
          <View style={styles.battery}>
            <View style={[styles.bar, { width: charge && `${Math.max(charge, 5)}%` }]} />
          </View>
          <View style={[styles.pole, charge === 100 && styles.fullPole]} />
          <Text style={styles.soc}>
            <NumberFormatter value={soc} />
          </Text>
        </View>
      )}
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
  charge: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  battery: { width: 27, height: 17, padding: 1, borderWidth: 1, borderRadius: 3, borderColor: ink.weak },
  bar: { height: 13, borderRadius: 1, backgroundColor: ink.good },
  pole: { width: 2, height: 7, borderTopRightRadius: 2, borderBottomRightRadius: 2, backgroundColor: ink.weak },
  fullPole: { backgroundColor: ink.good },
  soc: { marginLeft: 4, fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
});
