import { useState } from 'react';
import { FirmwareNotes } from '@/components/firmware/FirmwareNotes';
import { orderOnce } from '@/components/firmware/orderOnce';
import { UpgradeOrdered } from '@/components/firmware/UpgradeOrdered';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { Empty } from '@/components/kit/Empty';
import { TickLine } from '@/components/kit/TickLine';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import type { FirmwareDeviceV1 } from '@/core/navigation/params/v1/records';
import { usePageParams } from '@/core/navigation/usePageParams';
import { queryFirmwareInfoBySN, updateFirmware } from '@/v1/api/firmware';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType } from '@/v1/core/session';
import { PageV1 } from '@/v1/kit/PageV1';
import { RecordCard } from '@/v1/kit/RecordCard';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { isUpgradingV1 } from './isUpgradingV1';

// Its list asks anew as soon as it is seen again.
const openFirmware = () => returnTo('/pages/firmware');

/** Offers a device its new firmware. The cloud loads it in the background. */
export default function UpdateDetails() {
  const { firmwareItem: device } = usePageParams('/pages/firmware/updateDetails');
  return device?.sn ? <UpdateOffer key={device.sn} device={device} /> : <Empty />;
}

function UpdateOffer({ device }: { device: FirmwareDeviceV1 }) {
  const { t } = useI18nFormat();
  const { mayChange } = useRoleType();
  const { sn } = device;
  const firmware = useFetched(sn, () => queryFirmwareInfoBySN({ deviceSn: sn }));
  const [isAgreed, setAgreed] = useState(false);
  const [isOrdered, setOrdered] = useState(false);
  const [isBusy, run] = useSubmit();
  useOnBackPress(isOrdered ? openFirmware : undefined);

  const order = () => {
    const { latestFirmware, stationId, oldVersion } = firmware.value!;
    const filesList = latestFirmware?.map((file) => ({ ...file, fileName: file.firmWareVersion }));
    return updateFirmware({ sn, filesList, newVersion: device.latestVersion, stationId, oldVersion });
  };
  const upgrade = () =>
    run(async () => {
      await orderOnce([sn], order, isUpgradingV1);
      setOrdered(true);
    });

  if (isOrdered) return <UpgradeOrdered note={t('toUpdateLog')} onEnd={openFirmware} />;
  return (
    <PageV1
      of={firmware}
      foot={
        mayChange && (
          <>
            <TickLine text={t('firmwareUpdateRemind')} isChecked={isAgreed} onChange={setAgreed} />
            <TButtonV1
              title={t('upgrade')}
              disabled={!isAgreed || !firmware.value}
              loading={isBusy}
              onPress={() => void upgrade()}
            />
          </>
        )
      }
    >
      {({ oldVersion, newVersion, latestFirmware }) => (
        <>
          <RecordCard
            title={sn}
            rows={[
              { label: t('deviceName'), value: device.deviceName },
              { label: t('deviceType'), value: device.deviceType },
              { label: t('currentVersion'), value: oldVersion },
              { label: t('newNewVersion'), value: newVersion, color: themeV1.fontTheme },
            ]}
          />
          {!!latestFirmware?.length && <FirmwareNotes notes={latestFirmware.map(({ content }) => content ?? '')} />}
        </>
      )}
    </PageV1>
  );
}
