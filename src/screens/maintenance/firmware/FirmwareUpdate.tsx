import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { type FirmwareVersionInfo, getFirmwareVersion, submitFirmware } from '@/api/deviceOpsApi';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { FirmwareNotes } from '@/components/firmware/FirmwareNotes';
import { UpgradeConsent } from '@/components/firmware/UpgradeConsent';
import { VersionCard } from '@/components/firmware/VersionCard';
import { useWayBack } from '@/components/header/useWayBack';
import { Empty } from '@/components/kit/Empty';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { LanguageMap } from '@/theme/languages';
import { partNotes } from './partNotes';

async function askVersion(sn: string): Promise<FirmwareVersionInfo> {
  const info = await getFirmwareVersion({ sn });
  if (!info) throw new Error('nothing was told of the firmware');
  return info;
}

const isUpToDate = ({ firmwareReqs }: FirmwareVersionInfo) => !firmwareReqs?.length;

/** Offers a device its new firmware. The cloud loads it in the background. */
export default function FirmwareUpdate() {
  const {
    sn,
    deviceName,
    routeName = null,
    hideNoUpgrade = false,
  } = usePageParams('/screens/paramsController/firmwareUpdate');
  const navigation = useNavigation();
  const languageName = LanguageMap[useStore(({ app }) => app.locale) || 'en'];
  const version = useFetched(sn, () => askVersion(sn), { isEmpty: isUpToDate });
  // Whoever can't be told what waits must not be held.
  useWayBack(!hideNoUpgrade || version.state === 'problem');

  return (
    <StateView of={version} empty={<UpToDate />}>
      {(info) => (
        <>
          <RefreshView onRefresh={version.reload}>
            <View style={styles.cards}>
              <DeviceLine sn={sn} name={deviceName} />
              <VersionCard current={info.beforeVersion} latest={info.afterVersion} />
              <FirmwareNotes notes={partNotes(info.firmwareReqs ?? [], languageName)} />
            </View>
          </RefreshView>
          <UpgradeConsent
            sns={[sn]}
            order={() => submitFirmware({ ...info, deviceSN: sn })}
            // In its place, so that no way back leads to a second order.
            onOrdered={() =>
              replacePage('/screens/paramsController/firmwareUpdating', {
                previousRoute: '',
                routeName,
                sn,
                deviceName,
              })
            }
            onDecline={hideNoUpgrade ? undefined : navigation.goBack}
          />
        </>
      )}
    </StateView>
  );
}

/** Says so and leaves. */
function UpToDate() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const text = t('directConnection.quickSetting.alreadyTheLatestVersion');

  useEffect(() => {
    if (!isFocused || !navigation.canGoBack()) return;
    showToast(text);
    const timer = setTimeout(navigation.goBack, 100);
    return () => clearTimeout(timer);
  }, [isFocused, navigation, text]);

  return <Empty text={text} />;
}

const styles = myStyleSheet.create({ cards: { gap: 16, padding: 16 } });
