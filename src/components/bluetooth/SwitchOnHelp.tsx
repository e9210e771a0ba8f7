import { Animated, Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { ModalWindow } from '../kit/ModalWindow';
import { PressArea } from '../kit/PressArea';
import { useLoop } from '../kit/useLoop';
import { BluetoothSign } from './BluetoothSign';

interface SwitchOnHelpProps {
  visible: boolean;
  onClose: () => void;
}

/** Shows how to switch Bluetooth on, where an app may not do it: a finger presses its sign, which turns blue. */
export function SwitchOnHelp({ visible, onClose }: SwitchOnHelpProps) {
  const { t } = useI18nFormat();
  return (
    <ModalWindow visible={visible} onClose={onClose} style={styles.screen}>
      <PressArea onPress={onClose} style={styles.panel}>
        <Text style={styles.text}>{t('captureRods.turnOnBluetooth')}</Text>
        <Lesson />
      </PressArea>
    </ModalWindow>
  );
}

function Lesson() {
  // It begins with its end: so it stands still where nothing may move.
  const time = useLoop(4000);
  const blue = time.interpolate({ inputRange: [0, 0.3, 0.35, 0.7, 0.75, 1], outputRange: [1, 1, 0, 0, 1, 1] });
  const away = time.interpolate({ inputRange: [0, 0.3, 0.45, 0.65, 1], outputRange: [0, 0, 50, 0, 0] });
  return (
    <View style={styles.tile} aria-hidden>
      <View style={styles.button}>
        <Animated.View style={[styles.lit, { opacity: blue }]} />
        <View>
          <BluetoothSign size={36} color={ink.paper} />
        </View>
      </View>
      <Animated.View style={[styles.finger, { transform: [{ translateX: away }, { translateY: away }] }]} />
    </View>
  );
}

const styles = myStyleSheet.create({
  screen: { justifyContent: 'flex-end', backgroundColor: ink.shade },
  panel: {
    alignItems: 'center',
    gap: 24,
    padding: 24,
    paddingBottom: 48,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ink.paper,
  },
  text: { fontSize: 16, lineHeight: 24, color: ink.strong, textAlign: 'center' },
  tile: {
    width: 160,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: ink.line,
  },
  button: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: ink.weak,
    overflow: 'hidden',
  },
  lit: { ...myStyleSheet.absoluteFillObject, backgroundColor: appTheme.buttonColor },
  finger: {
    position: 'absolute',
    left: 88,
    top: 88,
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: ink.paper,
    backgroundColor: ink.shade,
  },
});
