import { View } from 'react-native';
import type { AlarmFilter } from '@/api/alarmApi';
import { StatusTile } from '@/components/filters/StatusTile';
import { getWarnStatusMap } from '@/core/enums/domainMaps';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { AlarmCounts } from './useAlarms';

type Status = AlarmFilter['alarmStatus'];

const countOf: Record<Status, keyof AlarmCounts> = {
  CURRENT: 'currentAlarmCount',
  HISTORY: 'historyAlarmCount',
  ALL: 'totalAlarmCount',
};

interface TabSelectProps {
  statusSelected: Status;
  statusCount?: AlarmCounts;
  /** Also called for the selected one, to ask anew. */
  onSelectedChange: (status: Status) => void;
}

/** Active alarms, past ones and all, each with their number. */
export function TabSelect({ statusSelected, statusCount, onSelectedChange }: TabSelectProps) {
  const { t } = useI18nFormat();
  return (
    <View role="tablist" style={styles.row}>
      {getWarnStatusMap().map(({ status, name, ...look }) => (
        <StatusTile
          key={status}
          label={t(name)}
          count={statusCount ? (statusCount[countOf[status]] ?? 0) : '--'}
          look={look}
          isChosen={status === statusSelected}
          onPress={() => onSelectedChange(status)}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  tile: { flex: 1 },
});
