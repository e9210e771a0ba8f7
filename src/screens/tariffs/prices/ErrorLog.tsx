import { Text } from 'react-native';
import { getDynamicErrorLog } from '@/api/deviceOpsApi';
import { TimeHead } from '@/components/cards/TimeHead';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { NoLogPicture } from './EmptyPictures';

const everything = { startTime: '', endTime: '', logType: '', operator: '', source: 'ALL', sortField: '' };

/** What went wrong while an inverter followed the prices, newest first. */
export default function ErrorLog() {
  const { sn } = usePageParams('/screens/paramsController/IntelligentMode/ErrorLog');
  const log = usePagedList(
    sn,
    async (pageNo) => {
      const query = { ...everything, sortRule: 'DESC', pageNo, pageSize: 10 } as const;
      const { content, totalPageCount } = await getDynamicErrorLog(sn, query);
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ id }) => String(id),
  );
  const noLog = (
    <Empty>
      <NoLogPicture />
    </Empty>
  );

  return (
    <PagedView
      of={log}
      empty={noLog}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Card
          containerStyle={styles.card}
          contentStyle={styles.content}
          onPress={() => navigate('/screens/paramsController/IntelligentMode/ErrorLog/Detail', { content: item })}
        >
          <TimeHead time={serverTime(item.time, item.stationUTC) || '--'} />
          <Text style={styles.detail}>{item.logDetail}</Text>
        </Card>
      )}
    />
  );
}

const styles = myStyleSheet.create({
  list: { padding: 16 },
  card: { marginBottom: 12 },
  content: { paddingVertical: 0 },
  detail: { paddingVertical: 12, fontSize: 14, lineHeight: 20, color: ink.strong },
});
