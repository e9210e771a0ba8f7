import { ScrollView } from 'react-native';
import type { StationSearchReply } from '@/api/stationApi';
import { StatusTile } from '@/components/filters/StatusTile';
import { getStationStatusMap } from '@/core/enums/domainMaps';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { StationFilter } from './useStationList';

type Status = StationFilter['status'];
type Counts = NonNullable<StationSearchReply['stationStatus']>;

const tabs = Object.values(getStationStatusMap());
const countOf: Record<string, keyof Counts> = {
  ALL: 'allNum',
  ONLINE: 'normalNum',
  FAULT: 'faultNum',
  PARTIALLY_OFFLINE: 'partiallyOfflineNum',
  OFFLINE: 'offlineNum',
};

export interface StatusTabsProps {
  chosen: Status;
  counts?: Counts | null;
  onChoose: (status: Status) => void;
}

/** The states of stations, each with the number of stations in it. */
export function StatusTabs({ chosen, counts, onChoose }: StatusTabsProps) {
  const { t } = useI18nFormat();
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {tabs.map(({ status, translateKey, ...look }) => (
        <StatusTile
          key={status}
          label={t(translateKey)}
          count={counts ? (counts[countOf[status]] ?? 0) : '--'}
          look={look}
          isChosen={status === chosen}
          onPress={() => status !== chosen && onChoose(status as Status)}
        />
      ))}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  row: { flexGrow: 1, gap: 8, paddingTop: 16, paddingLeft: 16, paddingRight: 24 },
});
