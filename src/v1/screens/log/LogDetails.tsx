import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { useRefreshing } from '@/components/kit/useRefreshing';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { loggedValue } from '@/core/format/loggedValue';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getDeviceLogDetails } from '@/v1/api/checks';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { RecordCard } from '@/v1/kit/RecordCard';

/** One entry of the operation log, with all settings that were changed. */
export default function LogDetails() {
  const { t } = useI18nFormat();
  const { logItem: entry } = usePageParams('/pages/controller/logDetails');
  const { id: settingLogId } = entry;
  const changes = useFetched(String(settingLogId), () => getDeviceLogDetails({ settingLogId }), {
    isEmpty: () => false,
  });
  const pull = useRefreshing(false, changes.reload);

  return (
    <FormPageV1 refreshControl={<PullRefresh {...pull} />}>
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
        <StateView of={changes} isCard>
          {(rows) => (
            <ValueRows
              rows={rows.map(({ settingName, settingContentValue }) => ({
                label: settingName,
                value: loggedValue(settingContentValue) || '--',
              }))}
            />
          )}
        </StateView>
      </TitledCard>
    </FormPageV1>
  );
}
