import { useState } from 'react';
import { View } from 'react-native';
import { getDeviceLog, getDieselLog } from '@/api/deviceOpsApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { LogCard } from './LogCard';
import { logQuery } from './logQuery';

/** What was done to a device through the cloud, newest first. */
export default function DeviceLog() {
  const { t } = useI18nFormat();
  const { sn, deviceType = '' } = usePageParams('/screens/paramsController/deviceLog');
  const [filter, setFilter] = useState<FilterRecord>({});
  const isGenerator = deviceType === 'Diesel';
  const query = logQuery(filter);

  const log = usePagedList(
    JSON.stringify([sn, deviceType, query]),
    async (pageNo) => {
      const getLog = isGenerator ? getDieselLog : getDeviceLog;
      const { content, totalPageCount } = await getLog(sn, { ...query, pageNo, pageSize: 10 });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ id }) => String(id),
    { asksOn: true },
  );

  return (
    <>
      <View style={styles.band}>
        <SearchFilter
          value={filter}
          onChange={setFilter}
          placeholder={t('operator')}
          showClear
          options={[{ key: 'dateTime', title: t('warn.dateTime'), use: 'range-date' }]}
        />
      </View>
      <PagedView
        of={log}
        contentContainerStyle={styles.list}
        empty={<Empty text={t('base.toBottom')} />}
        renderItem={({ item }) => (
          <LogCard
            entry={item}
            onPress={() =>
              navigate('/screens/paramsController/deviceLog/detail', {
                logId: item.id,
                logTypeEnum: isGenerator ? 'DEVICE_CONFIG' : item.logTypeEnum,
                deviceType,
              })
            }
          />
        )}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  band: { backgroundColor: ink.paper },
  list: { padding: 16 },
});
