import { ScrollView, Text } from 'react-native';
import type { StationSearchReply } from '@/api/stationApi';
import { PressArea } from '@/components/kit/PressArea';
import { getStationStatusMap } from '@/core/enums/domainMaps';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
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
      {tabs.map(({ status, translateKey, color, bgColor }) => {
        const isChosen = status === chosen;
        return (
          <PressArea
            key={status}
            role="tab"
            aria-selected={isChosen}
            onPress={() => !isChosen && onChoose(status as Status)}
            style={[styles.tab, isChosen && { borderColor: color, backgroundColor: bgColor }]}
          >
            <Text style={[styles.count, { color }]}>{counts ? (counts[countOf[status]] ?? 0) : '--'}</Text>
            <Text numberOfLines={1} style={[styles.label, isChosen && { color }]}>
              {t(translateKey)}
            </Text>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  row: { flexGrow: 1, gap: 8, paddingTop: 16, paddingLeft: 16, paddingRight: 24 },
  tab: {
    minWidth: 78,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ink.chip,
    backgroundColor: ink.chip,
  },
  count: { fontSize: 12, lineHeight: 16, fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { fontSize: 10, lineHeight: 14, color: ink.normal },
});
