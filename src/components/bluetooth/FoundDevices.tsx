import { Text, useWindowDimensions, View } from 'react-native';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue } from '@/device/identity/deviceSnRules';
import type { FoundDevice } from '@/device/link/bleClient';
import { ink } from '@/theme/ink';
import type { CustomIconName } from '../icons/CustomIcon';
import { OdmIcon } from '../icons/OdmIcon';
import { TouchView } from '../kit/TouchView';

interface FoundDevicesProps {
  devices: readonly FoundDevice[];
  onChoose: (device: FoundDevice) => void;
}

const iconOf = ({ productType }: FoundDevice) =>
  DeviceTypeValue[productType === InverterTypeEnum.STORAGE_INVERTER ? 'STORAGE_INVERTER' : 'GRID_INVERTER'].icon;

/** Devices nearby by serial number and model, two in a row unless the text is large. */
export function FoundDevices({ devices, onChoose }: FoundDevicesProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.grid}>
      {devices.map((device) => (
        <TouchView
          key={device.id}
          shade="area"
          onPress={() => onChoose(device)}
          contentStyle={[styles.device, fontScale > 1.2 && styles.alone]}
          style={styles.content}
        >
          <OdmIcon name={iconOf(device) as CustomIconName} size={74} />
          <Text style={styles.name}>{device.name}</Text>
          <Text style={styles.model}>{device.deviceType}</Text>
        </TouchView>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  device: { width: '47.5%', borderRadius: 8, backgroundColor: ink.tint, overflow: 'hidden' },
  alone: { width: '100%' },
  content: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 8 },
  name: { alignSelf: 'stretch', fontSize: 12, lineHeight: 18, color: ink.strong, textAlign: 'center' },
  model: { fontSize: 12, lineHeight: 18, color: ink.normal, textAlign: 'center' },
});
