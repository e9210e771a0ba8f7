import { View } from 'react-native';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { isQ7ZD } from '@/device/identity/isQ7ZD';
import { currentDevice, isDeviceConnected } from '@/device/link/bleClient';

const ways = [
  { title: 'WIFI', icon: 'icon_app_wifi_24', route: '/directConnection/captureRodsWiFiSetting' },
  { title: 'LAN', icon: 'icon_app_LAN_24', route: '/directConnection/captureRodsLanSetting' },
] as const;

/** How the datalogger that is connected by Bluetooth gets into a network. */
export default function DirectCommunicationMethod() {
  const open = (route: (typeof ways)[number]['route']) => {
    const device = currentDevice;
    if (device.id) isDeviceConnected(device.id, () => navigate(route, { device, isFromDirect: true }));
  };
  // The small inverters have no socket for a cable.
  const offered = isQ7ZD(directConnect.sn) ? ways.slice(0, 1) : ways;

  return (
    <RefreshView hasPullRefresh={false}>
      <View style={styles.picture}>
        <StickPicture />
      </View>
      <MenuCards
        cards={[
          offered.map(({ title, icon, route }) => ({
            key: route,
            title,
            icon: <OdmIcon name={icon} size={20} />,
            open: () => open(route),
          })),
        ]}
      />
    </RefreshView>
  );
}

const styles = myStyleSheet.create({ picture: { alignItems: 'center', paddingTop: 60, paddingBottom: 24 } });
