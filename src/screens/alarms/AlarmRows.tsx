import type { AlarmRecord } from '@/api/alarmApi';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import type { PagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { AlarmCardItem } from './AlarmCardItem';

const openAlarm = ({ id }: AlarmRecord) => navigate('distributor/warn/detail', { id });
const openAlarmInside = ({ id }: AlarmRecord) => navigate('distributor/warn/detail', { id, isInside: true });

/** Alarms page by page; a press opens one. */
export function AlarmRows({ of, isInside = false }: { of: PagedList<AlarmRecord>; isInside?: boolean }) {
  const { t } = useI18nFormat();
  const { renew } = of;
  return (
    <PagedView
      of={of}
      renderItem={({ item }) => (
        <AlarmCardItem item={item} onPress={isInside ? openAlarmInside : openAlarm} onCleared={renew} />
      )}
      contentContainerStyle={styles.list}
      empty={<Empty text={t('base.toBottom')} />}
    />
  );
}

const styles = myStyleSheet.create({ list: { paddingTop: 12 } });
