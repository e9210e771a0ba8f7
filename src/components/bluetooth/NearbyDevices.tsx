import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { FoundDevice } from '@/device/link/bleClient';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Card } from '../kit/Card';
import { LiveText } from '../kit/LiveText';
import { BluetoothProblem } from './BluetoothProblem';
import { BluetoothSign } from './BluetoothSign';
import { FoundDevices } from './FoundDevices';
import { SearchRadar } from './SearchRadar';
import type { BluetoothFinder } from './useBluetoothFinder';

interface NearbyDevicesProps {
  finder: BluetoothFinder;
  /** Keeps on searching for the eye while a page waits for a certain device. */
  isListShown?: boolean;
  /** Said as long as no device is shown. */
  hint?: string;
  onChoose: (device: FoundDevice) => void;
}

/** The card in which devices nearby turn up, or that tells what it takes to find them. */
export function NearbyDevices({ finder, isListShown = true, hint, onChoose }: NearbyDevicesProps) {
  const { t } = useI18nFormat();
  const { adapter, devices, hasFailed, isConnecting } = finder;
  const isOn = adapter.state === 'on';
  const isFound = isListShown && devices.length > 0;
  const progress = isConnecting ? 'direct.connecting' : 'captureRods.continuingSearch';
  const more = hint && <Text style={styles.hint}>{hint}</Text>;

  return (
    <Card containerStyle={styles.whole} contentStyle={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('captureRods.scanDevice')}
      </Text>
      {isOn && (
        <LiveText role={hasFailed ? 'alert' : 'status'} style={[styles.state, hasFailed && styles.failure]}>
          {t(hasFailed ? 'captureRods.bringPhoneCloseToDevice' : progress)}
        </LiveText>
      )}
      {isOn && isFound && <FoundDevices devices={devices} onChoose={onChoose} />}
      {isOn && !isFound && (
        <View style={styles.middle}>
          <SearchRadar>
            <BluetoothSign size={32} color={appTheme.buttonColor} />
          </SearchRadar>
          <Text style={styles.text}>{t('captureRods.scanTip')}</Text>
          {more}
        </View>
      )}
      {adapter.state && !isOn && (
        <View style={styles.middle}>
          <BluetoothProblem adapter={adapter} />
          {more}
        </View>
      )}
      {adapter.help}
    </Card>
  );
}

const styles = myStyleSheet.create({
  whole: { flexGrow: 1 },
  card: { minHeight: 300 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink.strong },
  state: { marginTop: 4, marginBottom: 12, fontSize: 12, lineHeight: 18, color: ink.normal },
  failure: { color: ink.error },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  hint: { fontSize: 12, lineHeight: 18, color: ink.normal, textAlign: 'center' },
});
