import { Empty } from '@/components/kit/Empty';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getDeviceLogList } from '@/v1/api/checks';
import { ListV1 } from '@/v1/kit/ListV1';
import { RecordCard } from '@/v1/kit/RecordCard';

/** Who changed settings of a device through the server, the latest first. */
export default function OperationLog() {
  const { t } = useI18nFormat();
  const { deviceSn } = usePageParams('/pages/controller/operationLog').deviceInfo;
  const log = usePagedList(
    // Without a device the server would give the log of them all.
    deviceSn || null,
    async (pageNum) => {
      const { content, totalPageCount } = await getDeviceLogList({ pageNum, pageSize: 20, snOrName: deviceSn });
      return { rows: content, isLast: pageNum >= totalPageCount };
    },
    ({ id }) => String(id),
  );

  if (!deviceSn) return <Empty />;
  return (
    <ListV1 list={log} keyOf={({ id }) => id}>
      {(entry) => (
        <RecordCard
          title={entry.createTime ?? '--'}
          open={() => navigate('/pages/controller/logDetails', { logItem: entry })}
          rows={[
            { label: t('operator'), value: entry.operatorName },
            { label: t('operatorEmail'), value: entry.operatorEmail, isSelectable: true },
          ]}
        />
      )}
    </ListV1>
  );
}
