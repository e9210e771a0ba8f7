import { Platform, Text, View } from 'react-native';
import { submitKXVFirmware } from '@/api/deviceOpsApi';
import { TitledCard } from '@/components/cards/TitledCard';
import { FirmwareNotes } from '@/components/firmware/FirmwareNotes';
import { UpgradeConsent } from '@/components/firmware/UpgradeConsent';
import { VersionCard } from '@/components/firmware/VersionCard';
import { useWayBack } from '@/components/header/useWayBack';
import { RefreshView } from '@/components/kit/RefreshView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { LanguageMap } from '@/theme/languages';

/** Upgrades all inverters of one model family in a station at once. */
export default function FirmwareUpdateForKXV_25_50k() {
  const { updateKXVInfo, stationId, routeName } = usePageParams(
    '/screens/paramsController/firmwareUpdateForKXV_25_50k',
  );
  const { t } = useI18nFormat();
  const languageName = LanguageMap[useStore(({ app }) => app.locale) || 'en'];
  const devices = updateKXVInfo?.deviceList ?? [];
  const note = updateKXVInfo?.firmwareDesc?.find(({ v }) => v === languageName)?.desc;
  // A phone has its own way back.
  useWayBack(Platform.OS === 'web');

  return (
    <>
      <RefreshView hasPullRefresh={false}>
        <View style={styles.cards}>
          <TitledCard title={t('device.device')}>
            <View style={styles.devices}>
              {devices.map(({ deviceSn }) => (
                <Text key={deviceSn} style={styles.device}>
                  {deviceSn}
                </Text>
              ))}
            </View>
          </TitledCard>
          <VersionCard current={devices[0]?.currentVersion} latest={devices[0]?.latestVersion} />
          <FirmwareNotes notes={[note ?? '']} />
        </View>
      </RefreshView>
      <UpgradeConsent
        sns={devices.map(({ deviceSn }) => deviceSn)}
        order={() => submitKXVFirmware(stationId)}
        onOrdered={() => replacePage('/screens/paramsController/firmwareUpdating', { routeName })}
        hasCancel={false}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  devices: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginVertical: 8 },
  device: { width: '50%', fontSize: 14, lineHeight: 20, color: ink.strong },
});
