import { useState } from 'react';
import { getUpgradeRecordList } from '@/api/firmwareUpgradeApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { useTabHeader } from '@/components/header/useTabHeader';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { FirmwareCardItem } from './FirmwareCardItem';
import { FirmwareFilterView } from './FirmwareFilterView';
import { recordQuery } from './recordQuery';

/** The upgrades that were ordered through the cloud, the latest first. */
export default function FirmwareHistory() {
  const { t } = useI18nFormat();
  const [filter, setFilter] = useState<FilterRecord>();
  const query = recordQuery(filter);
  const upgrades = usePagedList(
    JSON.stringify(query),
    async (pageNo) => {
      const { content, totalPageCount } = await getUpgradeRecordList({ ...query, pageNo, pageSize: 10 });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ id }) => id,
  );
  useTabHeader({});

  return (
    <>
      <FirmwareFilterView showClear hideFilter={false} value={filter} onChange={setFilter} />
      <PagedView
        of={upgrades}
        renderItem={({ item }) => (
          <FirmwareCardItem
            item={item}
            isFirmwareHistory
            onPress={() => navigate('/screens/common/settings/upgrade/FirmwareRecord', { taskId: item.id })}
          />
        )}
        empty={<Empty text={t('base.toBottom')} />}
      />
    </>
  );
}
