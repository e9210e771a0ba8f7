import { View } from 'react-native';
import { checkSingleInverterWordStatus, getFirmwareVersion, getSocInformation } from '@/api/deviceOpsApi';
import type { Patience } from '@/api/httpClient';
import { patience } from '@/api/patience';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { RefreshView } from '@/components/kit/RefreshView';
import { useLate } from '@/components/kit/useLate';
import { useSendGuard } from '@/components/role/useSendGuard';
import { ResumeCard } from '@/components/settings/ResumeCard';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { hasBreakpoint } from '@/device/capabilities/deviceFeatures';
import { getDeviceType } from '@/device/capabilities/getDeviceType';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import type { TextKey } from '@/i18n/dictionary';
import { showAlert } from '@/platform/alert';
import { ActionCard } from './ActionCard';
import { FirmwareCard } from './FirmwareCard';
import { type NeededStatus, refusalOf, whenReached } from './maintainActions';
import { SocCard } from './SocCard';

const NO_BATTERY = 196608;
const withoutActions = [
  InverterTypeEnum.SMART_DEVICE_METER,
  InverterTypeEnum.SMART_DEVICE_RMM,
  InverterTypeEnum.SMART_DEVICE_COLLECTOR,
  InverterTypeEnum.SMART_DEVICE,
];

/** Starts, stops and looks after one device through the cloud. */
export default function DeviceMaintain() {
  const { t } = useI18nFormat();
  const { sn, deviceName } = usePageParams('/screens/paramsController/deviceMaintain');
  const type = getDeviceType(sn);
  const source = cloudSource(sn);
  const isOwner = useStore(({ app }) => app.appUserInfo.roleType === 'OWNER');
  const { isLocked, maySend } = useSendGuard();
  const [isBusy, run] = useSubmit();
  const isLate = useLate(isBusy);

  const hasNewFirmware = async (limits?: Patience) =>
    (await getFirmwareVersion({ sn }, limits))?.deviceFirmwareType !== 'UP_TO_DATE';
  const device = useFetched(sn, async (signal) => (await source.read([], signal)).values, { asksOnce: true });
  const firmware = useFetched(isOwner || isLocked ? null : sn, () => hasNewFirmware());
  const hasBattery = type === InverterTypeEnum.STORAGE_INVERTER && Number(device.value?.batteryMode) !== NO_BATTERY;
  const schedule = useFetched(hasBattery ? sn : null, () => getSocInformation({ deviceSN: sn }));

  const notify = (text: TextKey) =>
    void showAlert({ title: t('base.tip'), text: t(text), buttons: [{ text: t('confirm'), answer: undefined }] });

  const check = async (needed: NeededStatus) => {
    if (!maySend()) return false;
    let refusal: TextKey | undefined;
    const isKnown = await run(async () => {
      refusal = refusalOf(await checkSingleInverterWordStatus({ deviceSn: sn }), needed);
    });
    if (isKnown && refusal) notify(refusal);
    return isKnown && !refusal;
  };

  return (
    <>
      <RefreshView onRefresh={() => Promise.all([device, firmware, schedule].map(({ reload }) => reload()))}>
        <View style={styles.cards}>
          <DeviceLine sn={sn} name={deviceName} />
          {!isOwner && !isLocked && (
            <FirmwareCard
              sn={sn}
              deviceName={deviceName}
              hasNew={firmware.value}
              ask={() => hasNewFirmware(patience)}
              run={run}
              notify={notify}
            />
          )}
          {hasBattery && <SocCard sn={sn} schedule={schedule} />}
          {hasBreakpoint(sn) && <ResumeCard to={source} device={device} check={() => check(whenReached)} />}
          {!withoutActions.includes(type) && <ActionCard sn={sn} to={source} check={check} run={run} />}
        </View>
      </RefreshView>
      {/* No window: iOS would not open an alert beside it. */}
      {isLate && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
    </>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
});
