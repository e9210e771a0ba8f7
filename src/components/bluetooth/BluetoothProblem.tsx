import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { openAppSettings } from '@/platform/links';
import { ink } from '@/theme/ink';
import { Button } from '../kit/Button';
import { BluetoothSign } from './BluetoothSign';
import type { BluetoothAdapter } from './useBluetoothAdapter';

/** Tells why the phone finds no devices, and what to do about it. */
export function BluetoothProblem({ adapter }: { adapter: BluetoothAdapter }) {
  const { t } = useI18nFormat();
  const isRefused = adapter.state === 'refused';
  return (
    <View style={styles.problem}>
      <BluetoothSign size={72} color={ink.weak} isOff />
      <Text style={styles.text}>{t(isRefused ? 'tip.permission.bluetooth' : 'captureRods.turnOnBluetooth')}</Text>
      <Button
        title={t(isRefused ? 'tip.openSettings' : 'captureRods.enableBluetooth')}
        onPress={isRefused ? openAppSettings : adapter.switchOn}
        buttonStyle={styles.button}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  problem: { alignItems: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  button: { paddingHorizontal: 24 },
});
