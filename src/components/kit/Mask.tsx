import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import { ink } from '@/theme/ink';
import connectionLost from './animations/connectionLost.json';

interface MaskProps {
  /** Tells that the network is lost, unless there are children. */
  netInfoError?: boolean;
  children?: ReactNode;
}

/** Darkens its parent. */
export function Mask({ netInfoError = false, children }: MaskProps) {
  return <View style={styles.mask}>{children || (netInfoError && <ConnectionLost />)}</View>;
}

const ConnectionLost = () => (
  <>
    <Animation source={connectionLost} loop={false} style={styles.picture} />
    <Text style={styles.text}>网络似乎已断开连接...</Text>
  </>
);

const styles = myStyleSheet.create({
  mask: {
    ...myStyleSheet.absoluteFillObject,
    zIndex: 999999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,.6)',
  },
  picture: { width: 100, height: 100 },
  text: { fontSize: 14, fontWeight: 'bold', color: ink.paper },
});
