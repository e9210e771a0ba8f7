// biome-ignore-all lint/suspicious/noArrayIndexKey: the third part is named like the second, and none has a state
import { PartCard } from '@/components/firmware/PartCard';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { queryUpdateProgress } from '@/v1/api/firmware';
import { PageV1 } from '@/v1/kit/PageV1';
import { RecordCard } from '@/v1/kit/RecordCard';
import { UpgradeChip } from './UpgradeChip';

/** One upgrade, and how far each part of its firmware is. */
export default function HistoryDetails() {
  const { t } = useI18nFormat();
  const { firmwareItem: upgrade } = usePageParams('/pages/firmware/historyDetails');
  const { upgradeId } = upgrade;
  const progress = useFetched(String(upgradeId), () => queryUpdateProgress({ upgradeId }));

  return (
    <PageV1 of={progress}>
      {({ upgradeStatus, modelType, beforeVersion, afterVersion, progressList }) => (
        <>
          <RecordCard
            title={upgrade.deviceSn}
            mark={<UpgradeChip status={upgradeStatus} />}
            rows={[
              { label: t('deviceName'), value: upgrade.deviceName },
              { label: t('deviceType'), value: upgrade.deviceTypeName },
              { label: t('deviceModel'), value: modelType },
              { label: t('ownedStation'), value: upgrade.stationName },
              { label: t('createTime'), value: upgrade.createTime },
              { label: t('firmwareBeforeVersion'), value: beforeVersion },
              { label: t('firmwareAfterVersion'), value: afterVersion },
            ]}
          />
          {progressList?.map(({ startTime, endTime, process }, index) => (
            <PartCard
              key={index}
              title={t(index ? 'firmware2' : 'firmware1')}
              startTime={startTime}
              endTime={endTime}
              progress={process}
            />
          ))}
        </>
      )}
    </PageV1>
  );
}
