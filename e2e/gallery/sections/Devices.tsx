/*
 * Runs the Bluetooth finder and the code scanner as pages of their own, with the outcome written
 * below as text. Both are wrapped by asPage, which gives them the navigation context that screens
 * have in an app. Finder connects and then reads from the device, while Scanner judges codes
 * without any device.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { NearbyDevices } from '@/components/bluetooth/NearbyDevices';
import { useBluetoothFinder } from '@/components/bluetooth/useBluetoothFinder';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { isValidSN } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { FoundDevice } from '@/device/link/bleClient';
import { readDirect } from '@/device/link/directFields';

const Stack = createStackNavigator();

/**
 * Call this once per component at module level, as below. During a render it would give a new
 * component type each time, and React would throw away the page's state. The document title is
 * left alone.
 */
const asPage = (component: ComponentType) => () => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="page" component={component} />
    </Stack.Navigator>
  </NavigationContainer>
);

/** Devices nearby; a chosen one tells its serial number. */
function Finder() {
  const { t } = useI18nFormat();
  const finder = useBluetoothFinder();
  const [answer, setAnswer] = useState('');

  const choose = async (device: FoundDevice) => {
    const outcome = await finder.connect(device);
    // The serial number is read only over a standing connection. With any other outcome the empty
    // object leaves just the outcome as the answer.
    const told = outcome === 'connected' ? await readDirect(['SN']) : {};
    setAnswer(`${outcome} ${told.SN ?? ''}`);
  };

  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <NearbyDevices finder={finder} hint={t('addDevice.manually')} onChoose={choose} />
      <LoadingOverlay visible={finder.isConnecting} />
      <Text role="status" aria-label="Answer">
        {answer}
      </Text>
    </ScrollView>
  );
}

/** Takes serial numbers only. */
function Scanner() {
  const { t } = useI18nFormat();
  const [serial, setSerial] = useState('');
  const [refused, setRefused] = useState(0);

  // The verdict goes back to CodeScanner, and refusals are counted. The count shows only until a
  // serial is set: 'refused 0' at first, 'refused 1' after one bad code. The action 'by hand' sets
  // its text without this check.
  const judge = (text: string) => {
    if (isValidSN(text)) setSerial(text);
    else setRefused((count) => count + 1);
    return isValidSN(text);
  };

  return (
    <>
      <CodeScanner
        onCode={judge}
        tips={[t('addDevice.scanQrCode'), t('addDevice.manually')]}
        actions={[
          { icon: 'icon_app_edit-primary_18', text: t('captureRods.scanToAdd'), onPress: () => setSerial('by hand') },
        ]}
      />
      <Text role="status" aria-label="Answer">
        {serial || `refused ${refused}`}
      </Text>
    </>
  );
}

export const DeviceFinder = asPage(Finder);
export const DeviceScanner = asPage(Scanner);
