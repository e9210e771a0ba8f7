import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { openAppSettings, openLocationSettings } from '@/platform/links';
import { ink } from '@/theme/ink';
import { Button } from '../kit/Button';
import { BluetoothSign } from './BluetoothSign';
import type { BluetoothAdapter } from './useBluetoothAdapter';

const solutionOf = ({ state, isLocationMissing, switchOn }: BluetoothAdapter) => {
  if (state !== 'refused') return ['captureRods.turnOnBluetooth', 'captureRods.enableBluetooth', switchOn] as const;
  if (isLocationMissing) return ['tip.location.bluetooth', 'tip.openSettings', openLocationSettings] as const;
  return ['tip.permission.bluetooth', 'tip.openSettings', openAppSettings] as const;
};

/** Tells why the phone finds no devices, and what to do about it. */
export function BluetoothProblem({ adapter }: { adapter: BluetoothAdapter }) {
  const { t } = useI18nFormat();
  const [problem, button, solve] = solutionOf(adapter);
  return (
    <View style={styles.problem}>
      <BluetoothSign size={72} color={ink.weak} isOff />
      <Text style={styles.text}>{t(problem)}</Text>
      <Button title={t(button)} onPress={solve} buttonStyle={styles.button} />
    </View>
  );
}

const styles = myStyleSheet.create({
  problem: { alignItems: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  button: { paddingHorizontal: 24 },
});
