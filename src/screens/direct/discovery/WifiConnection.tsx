import { useState } from 'react';
import { Text, View } from 'react-native';
import { SearchRadar } from '@/components/bluetooth/SearchRadar';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { Empty } from '@/components/kit/Empty';
import { LiveText } from '@/components/kit/LiveText';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { settings } from '@/core/config/settings';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { isAtAccessPoint } from '@/device/link/isAtAccessPoint';
import { setTarget } from '@/device/link/TcpClient';
import { openWifiSettings } from '@/platform/links';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { SearchTips } from '../shared/SearchTips';
import type { DiscoveredModule } from './readModule';
import { useModuleSearch } from './useModuleSearch';

async function logInTo({ key, targetPort }: DiscoveredModule): Promise<void> {
  // At its own access point a module tells the address that it has in another network.
  setTarget({ host: (await isAtAccessPoint()) ? settings.ACCESS_POINT_HOST : key, port: targetPort });
  navigate('/directConnection/userLogin', { from: 'wifi' });
}

/** Finds inverters in the phone's Wi-Fi: that of their own communication module, or a local network. */
export default function WifiConnection() {
  const { t } = useI18nFormat();
  const marginBottom = useSafeBottomHeight();
  const { isOnWifi, isSearching, modules, search } = useModuleSearch();
  const [isHelpShown, showHelp] = useState(false);

  useHeader({
    right: <HeaderButton icon="app-help" label={t('direct.nowifi.tips')} onPress={() => showHelp(true)} />,
  });

  const waiting = (
    <View style={styles.middle}>
      <SearchRadar>
        <CustomIcon name="icon_app_WiFi_24" size={32} color={appTheme.buttonColor} />
      </SearchRadar>
      <LiveText role="status" style={styles.text}>
        {t('captureRods.scanTip')}
      </LiveText>
    </View>
  );
  const found = modules.map((module, index) => (
    <TouchRow
      key={module.key}
      title={module.header || module.key}
      value={module.header && module.key}
      onPress={() => logInTo(module)}
      borderBottom={index < modules.length - 1}
      valueStyle={styles.address}
    />
  ));
  const offline = (
    <View style={styles.middle}>
      <CustomIcon name="icon_app_WiFi_24" size={72} color={ink.weak} />
      <Text style={styles.text}>{t('direct.wifi.tips')}</Text>
    </View>
  );

  return (
    <BodyWithFooter
      footer={
        isOnWifi !== undefined && (
          <Button
            title={t(isOnWifi ? 'login.searchDevice' : 'direct.WLAN.connection')}
            onPress={isOnWifi ? search : openWifiSettings}
            containerStyle={[styles.button, { marginBottom }]}
          />
        )
      }
    >
      <Card containerStyle={styles.card} contentStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t('login.searchDevice')}
        </Text>
        {isOnWifi === false && offline}
        {isOnWifi && isSearching && waiting}
        {isOnWifi && !isSearching && (modules.length ? found : <Empty text={t('direct.noDevice')} />)}
      </Card>
      {isOnWifi && <SearchTips />}
      <RemindModal
        visible={isHelpShown}
        title={t('direct.nowifi.tips')}
        getContent={() => (
          <View style={styles.help}>
            <Text style={styles.text}>{t('direct.operate.rods.tips')}</Text>
            <StickPicture hasButton width={200} />
          </View>
        )}
        onBackdropPress={() => showHelp(false)}
      />
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  card: { margin: 16 },
  content: { minHeight: 300 },
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink.strong },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  address: { color: ink.normal },
  button: { margin: 16 },
  help: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
