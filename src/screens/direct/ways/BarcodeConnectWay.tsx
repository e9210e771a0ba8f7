import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { ScrollView, Text } from 'react-native';
import { BluetoothSign } from '@/components/bluetooth/BluetoothSign';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { BackButton } from '@/components/header/BackButton';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** The other ways to a device whose code was scanned but that Bluetooth does not reach. */
export default function BarcodeConnectWay() {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      headerLeft: () => <BackButton onPress={() => navigate('directConnection/login')} />,
    });
  }, [navigation]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Way
        text="directConnection.NoBarcodeTips"
        picture={<StickPicture />}
        action="direct.WLAN.connection"
        icon={<CustomIcon name="icon_app_WiFi_24" size={24} color={appTheme.buttonColor} />}
        onPress={() => navigate('/directConnection/wifiConnection')}
      />
      <Way
        text="directConnection.HasBarcodeTips"
        picture={<StickPicture hasBarcode />}
        action="direct.bluetooth.connection"
        icon={<BluetoothSign size={24} color={appTheme.buttonColor} />}
        // The page may be open beneath, waiting for the scanned device.
        onPress={() => navigate('/directConnection/bleConnection', {})}
      />
    </ScrollView>
  );
}

interface WayProps {
  text: TextKey;
  picture: ReactNode;
  action: TextKey;
  icon: ReactNode;
  onPress: () => void;
}

function Way({ text, picture, action, icon, onPress }: WayProps) {
  const { t } = useI18nFormat();
  return (
    <Card contentStyle={styles.card}>
      <Text style={styles.text}>{t(text)}</Text>
      {picture}
      <Button isBorder icon={icon} title={t(action)} onPress={onPress} containerStyle={styles.button} />
    </Card>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { alignItems: 'center', gap: 16 },
  text: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink.strong, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
