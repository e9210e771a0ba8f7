import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, Text } from 'react-native';
import { BluetoothSign } from '@/components/bluetooth/BluetoothSign';
import { useBluetoothAdapter } from '@/components/bluetooth/useBluetoothAdapter';
import { BackButton } from '@/components/header/BackButton';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { MenuCards } from '@/components/kit/MenuCards';
import { TouchView } from '@/components/kit/TouchView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, resetTo } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { clearBleTimer } from '@/device/link/bleClient';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';

/** So long the user may look around before Bluetooth is to be switched on. */
const switchOnDelay = 2000;

/** The ways to a device without the cloud. The page stays open beneath the whole session. */
export default function ConnectWay() {
  const { t } = useI18nFormat();
  const { from } = usePageParams('directConnection/login');
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { state, switchOn, help } = useBluetoothAdapter();

  const showWays = () => navigate('/directConnection/ConnectionWayTips');
  useHeader({
    right: <HeaderButton icon="app-help" label={t('device.connection.wizard')} onPress={showWays} />,
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      ...(from && { headerLeft: () => <BackButton onPress={() => resetTo('login')} /> }),
    });
  }, [navigation, from]);

  useEffect(() => {
    clearBleTimer();
    directConnect.isLoginPage = isFocused;
  }, [isFocused]);

  const offerToSwitchOn = useEffectEvent(() => isFocused && switchOn());
  useEffect(() => {
    if (state !== 'off') return;
    const timer = setTimeout(() => void offerToSwitchOn(), switchOnDelay);
    return () => clearTimeout(timer);
  }, [state]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TouchView
        shade="area"
        onPress={() => navigate('/station/device/scanDevice', { from: 'directConnect' })}
        contentStyle={styles.scan}
        style={styles.scanContent}
      >
        <CustomIcon name="icon_app_scan_direct_24" size={64} color={appTheme.buttonColor} />
        <Text style={styles.scanText}>{t('Scan')}</Text>
      </TouchView>
      <MenuCards
        cards={[
          [
            {
              key: 'wifi',
              title: t('direct.WLAN.connection'),
              icon: <CustomIcon name="icon_app_WiFi_24" size={24} color={appTheme.buttonColor} />,
              open: () => navigate('/directConnection/wifiConnection'),
            },
            {
              key: 'bluetooth',
              title: t('direct.bluetooth.connection'),
              icon: <BluetoothSign size={24} color={appTheme.buttonColor} />,
              open: () => navigate('/directConnection/bleConnection'),
            },
          ],
        ]}
      />
      {help}
    </ScrollView>
  );
}

const size = 200;

const styles = myStyleSheet.create({
  page: { paddingTop: 32 },
  scan: {
    alignSelf: 'center',
    width: size,
    height: size,
    marginBottom: 16,
    borderRadius: size / 2,
    backgroundColor: ink.paper,
    overflow: 'hidden',
  },
  scanContent: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  scanText: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: linkColor },
});
