import { Text } from 'react-native';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Names the device that a page changes, by its serial number alone where it was not opened from the device's own pages. */
export function DeviceLine({ sn }: { sn: string }) {
  const name = selectedDevice.sn === sn && selectedDevice.name !== sn && selectedDevice.name;
  return <Text style={styles.line}>{name ? `${name} · ${sn}` : sn}</Text>;
}

const styles = myStyleSheet.create({ line: { fontSize: 14, lineHeight: 20, color: ink.normal } });
