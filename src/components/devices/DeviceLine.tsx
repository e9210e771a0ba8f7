import { type StyleProp, Text, type TextStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { deviceLabel } from './deviceLabel';

interface DeviceLineProps {
  sn: string;
  /** As the page that led here knows it. */
  name?: string | null;
  style?: StyleProp<TextStyle>;
}

/** Names the device that a page changes, by its serial number alone where nobody has told its name. */
export const DeviceLine = ({ sn, name, style }: DeviceLineProps) => (
  <Text style={[styles.line, style]}>{deviceLabel({ sn, name })}</Text>
);

const styles = myStyleSheet.create({ line: { fontSize: 14, lineHeight: 20, color: ink.normal } });
