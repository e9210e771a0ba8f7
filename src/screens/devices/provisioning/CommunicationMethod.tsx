import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { RefreshView } from '@/components/kit/RefreshView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { directSession } from '@/device/link/directSession';
import { isWirelessOnly } from '@/device/link/networkFields';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** How the device that was just connected by Bluetooth gets into a network. The connection ends with this page. */
export default function CommunicationMethod() {
  const { t } = useI18nFormat();
  const params = usePageParams('/station/device/communicationMethod');
  const navigation = useNavigation();
  // At once, not when the page has slid away: by then another device may be connected.
  useEffect(() => navigation.addListener('beforeRemove', () => void directSession.end()), [navigation]);

  return (
    <RefreshView hasPullRefresh={false}>
      <View style={styles.content}>
        <StickPicture />
        <Button
          title={t('WiFi')}
          height={48}
          icon={<CustomIcon name="icon_app_WiFi_24" size={24} color={ink.paper} />}
          onPress={() => navigate('/station/device/captureRodsWiFiSetting', params)}
          containerStyle={styles.button}
        />
        {!isWirelessOnly(params) && (
          <Button
            title={t('LAN')}
            isBorder
            height={48}
            icon={<CustomIcon name="icon_app_LAN_24" size={24} color={appTheme.buttonColor} />}
            onPress={() => navigate('/station/device/captureRodsLanSetting', params)}
            containerStyle={styles.button}
          />
        )}
      </View>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 16, paddingTop: 60 },
  button: { alignSelf: 'stretch' },
});
