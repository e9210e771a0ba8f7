import { Text, View } from 'react-native';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { useRefreshing } from '@/components/kit/useRefreshing';
import { settings } from '@/core/config/settings';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open, openAppSettings, openLocationSettings, openWifiSettings } from '@/platform/links';
import { toError } from '@/platform/toError';
import { themeV1 } from '@/v1/brand/themeV1';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { isDatalogger, useNearbyNetworks } from './useNearbyNetworks';

// A phone may refuse to open this page of its settings.
const join = () => void openWifiSettings().catch(openAppSettings);
const configure = () =>
  open(`http://${settings.ACCESS_POINT_HOST}/`).catch((failure) => showToast(toError(failure).message));

/** What the phone needs to tell its networks, and where it is given. */
const needs = {
  permission: { text: 'preciseLocation', open: openAppSettings },
  location: { text: 'openLocation', open: openLocationSettings },
} as const;

/** Brings a datalogger into a network: the phone joins its own Wi-Fi, where the datalogger has a page for that. */
export default function WifiView() {
  const { t } = useI18nFormat();
  const { buttonColor, linkColor } = useAccent();
  const { canScan, lack, names, isJoined, refresh } = useNearbyNetworks();
  const pull = useRefreshing(false, refresh);
  useHeader({ right: <HelpButton /> });

  return (
    <FormPageV1
      refreshControl={canScan ? <PullRefresh {...pull} /> : undefined}
      foot={<TButtonV1 title={t('toConfig')} disabled={canScan && !isJoined} onPress={configure} />}
    >
      <Text style={styles.text}>{`1. ${t('wifiStepTips1')}`}</Text>
      <Card contentStyle={styles.picture}>
        <StickPicture />
      </Card>
      <View style={styles.step}>
        <Text style={[styles.text, styles.grows]}>{`2. ${t('wifiStepTips2')}`}</Text>
        <PressArea role="link" hitSlop={12} onPress={join}>
          <Text style={[styles.text, { color: isJoined ? themeV1.labelColor : linkColor }]}>
            {t(isJoined ? 'connected' : 'toConnect')}
          </Text>
        </PressArea>
      </View>
      {canScan && <Text style={styles.hint}>{t('placeLinkWifi')}</Text>}
      <Card containerStyle={styles.grows} contentStyle={styles.networks}>
        {lack && (
          <View style={styles.remark}>
            <Text style={[styles.hint, styles.middle]}>{t(needs[lack].text)}</Text>
            <TButtonV1 title={t('toSetting')} isBorder buttonStyle={styles.way} onPress={needs[lack].open} />
          </View>
        )}
        {canScan ? (
          names.map((name) => {
            const isOurs = isDatalogger(name);
            return (
              <PressArea key={name} shade="row" disabled={!isOurs} onPress={join} style={styles.network}>
                <CustomIcon name="icon_app_WiFi_24" size={20} color={isOurs ? buttonColor : themeV1.iconColor} />
                <Text style={[styles.name, isOurs && { color: buttonColor }]}>{name}</Text>
              </PressArea>
            );
          })
        ) : (
          <View style={styles.remark}>
            <CustomIcon name="icon_app_WiFi_24" size={72} color={buttonColor} />
            <Text style={[styles.hint, styles.middle]}>{t('wifiRemind')}</Text>
          </View>
        )}
      </Card>
    </FormPageV1>
  );
}

function HelpButton() {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return (
    <HeaderButton isOnWhite label={t('configHelp')} onPress={() => navigate('/pages/wifi/helper')}>
      <CustomIcon name="app-help" size={22} color={buttonColor} />
    </HeaderButton>
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
  hint: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
  picture: { alignItems: 'center' },
  step: { flexDirection: 'row', gap: 12 },
  grows: { flexGrow: 1, flexShrink: 1 },
  networks: { paddingVertical: 4 },
  network: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: themeV1.fontSecondary },
  remark: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  middle: { textAlign: 'center' },
  way: { paddingHorizontal: 24 },
});
