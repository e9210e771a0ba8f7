import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { useFetched } from '@/core/fetch/useFetched';
import { loggedValue } from '@/core/format/loggedValue';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getDeviceLogDetails } from '@/v1/api/checks';
import { PageV1 } from '@/v1/kit/PageV1';
import { RecordCard } from '@/v1/kit/RecordCard';

/** One entry of the operation log, with all settings that were changed. */
export default function LogDetails() {
  const { t } = useI18nFormat();
  const { logItem: entry } = usePageParams('/pages/controller/logDetails');
  const { id: settingLogId } = entry;
  const changes = useFetched(String(settingLogId), () => getDeviceLogDetails({ settingLogId }), {
    isEmpty: () => false,
  });

  return (
    <PageV1 of={changes}>
      {(rows) => (
        <>
          <RecordCard
            title={t('deviceLog')}
            rows={[
              { label: t('deviceName'), value: entry.deviceName },
              { label: t('serialNumber'), value: entry.deviceSn, isSelectable: true },
              { label: t('deviceModel'), value: entry.modelTypeName },
              { label: t('operator'), value: entry.operatorName },
              { label: t('operatorEmail'), value: entry.operatorEmail, isSelectable: true },
            ]}
          />
          <TitledCard title={t('operatorLog')}>
            <ValueRows
              rows={rows.map(({ settingName, settingContentValue }) => ({
                label: settingName,
                value: loggedValue(settingContentValue) || '--',
              }))}
            />
          </TitledCard>
        </>
      )}
    </PageV1>
  );
}
