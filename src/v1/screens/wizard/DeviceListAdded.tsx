import { useState } from 'react';
import { Text, View } from 'react-native';
import { StatusChip } from '@/components/firmware/StatusChip';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { queryFirmwareDevice } from '@/v1/api/firmware';
import { themeV1 } from '@/v1/brand/themeV1';
import { useSessionV1 } from '@/v1/core/session';
import { parallelRole } from '@/v1/devices/deviceCodes';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { endWizard, useRun } from '@/v1/wizard/run';

const FIRMWARE_RIGHT = '#FW#';

/** By `deviceType`. */
const pictures: Partial<Record<string, CustomIconName>> = {
  1: 'icon_app_Grid-tied-intverter_74',
  2: 'icon_app_Hybrid-intverter_74',
  3: 'icon_app_Collector_74',
};
const otherPicture = 'a-icon_app_SmartMeter_74';

const stay = () => {};

/** The devices that this run has added, and its end: whoever may upgrade firmware is told where there is a newer one. */
export default function DeviceListAdded() {
  const { t } = useI18nFormat();
  const { deviceListAdded: devices } = useRun();
  const mayUpgrade = useSessionV1().rights.includes(FIRMWARE_RIGHT);
  const [isBusy, run] = useSubmit();
  const [hasFailed, setFailed] = useState(false);

  const complete = async () => {
    let isOutdated = false;
    const isDone = await run(async () => {
      if (!mayUpgrade) return;
      const outdated = await queryFirmwareDevice({ snList: devices.map(({ deviceSn }) => deviceSn) });
      isOutdated = !!outdated?.length;
    });
    setFailed(!isDone);
    if (!isDone) return;
    if (isOutdated) navigate('/pages/siteWizard/firmwareRemind');
    else endWizard();
  };
  // Without a network there is still a way out.
  useOnBackPress(isBusy ? stay : hasFailed ? endWizard : complete);

  return (
    <FormPageV1
      foot={
        <>
          <TButtonV1
            title={t('addAgain')}
            disabled={isBusy}
            onPress={() => returnTo('/pages/siteWizard/addDevice', { isRefresh: true })}
          />
          <TButtonV1 title={t('complete')} isBorder loading={isBusy} onPress={complete} />
        </>
      }
    >
      {devices.map(({ deviceSn, deviceName, stationName, deviceType, masterOrSlave }) => (
        <Card key={deviceSn} contentStyle={styles.card}>
          <CustomIcon name={pictures[String(deviceType)] ?? otherPicture} size={46} color={themeV1.buttonColor} />
          <View style={styles.facts}>
            <View style={styles.head}>
              <Text style={styles.serial}>{deviceSn}</Text>
              {!!masterOrSlave && (
                <StatusChip text={t(masterOrSlave === parallelRole.master ? 'master' : 'slave')} color="#1d39c4" />
              )}
            </View>
            <Text style={styles.fact}>{`${t('deviceName')}: ${deviceName}`}</Text>
            <Text style={styles.fact}>{`${t('ownedStation')}: ${stationName ?? '--'}`}</Text>
          </View>
        </Card>
      ))}
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  facts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  serial: { flexGrow: 1, fontSize: themeV1.mFontSize, lineHeight: 20, fontWeight: 'bold', color: themeV1.fontPrimary },
  fact: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
});
