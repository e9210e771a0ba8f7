import { View } from 'react-native';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** Names the inverter in the middle of a check's card. */
export const CheckedDevice = ({ sn }: { sn: string }) => (
  <View style={styles.line}>
    <DeviceLine sn={sn} />
  </View>
);

const styles = myStyleSheet.create({ line: { alignItems: 'center' } });
