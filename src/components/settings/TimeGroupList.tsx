import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { GroupField, TimeGroup } from '@/device/settings/timeGroups';
import { ink } from '@/theme/ink';
import { Button } from '../kit/Button';
import { Card } from '../kit/Card';
import { PressArea } from '../kit/PressArea';
import { RefreshView } from '../kit/RefreshView';
import { Switch } from '../kit/Switch';
import { useSafeBottomHeight } from '../kit/useSafeBottomHeight';
import { StateView } from '../state/StateView';
import type { TimeGroups } from './useTimeGroups';

interface TimeGroupListProps<Other extends GroupField> {
  groups: TimeGroups<Other>;
  onOpen: (group: TimeGroup<Other>) => void;
  /** What the group does, in a line below its times. */
  describe?: (group: TimeGroup<Other>) => string;
}

/** The periods of the day that a device holds, each with its switch, and the way to send the switches. */
export function TimeGroupList<Other extends GroupField>({ groups, onOpen, describe }: TimeGroupListProps<Other>) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { state, isAsking, isChanged, toggle } = groups;

  return (
    <>
      <RefreshView isLoading={isAsking && state !== 'loading'} onRefresh={() => void groups.refresh()}>
        <StateView of={groups}>
          {(list) => (
            <Card containerStyle={styles.card} contentStyle={styles.rows}>
              {list.map((group, index) => {
                const times = `${group.startTime} - ${group.endTime}`;
                return (
                  <View key={group.number} style={[styles.row, index > 0 && styles.next]}>
                    <PressArea shade="row" onPress={() => onOpen(group)} style={styles.texts}>
                      <Text style={styles.times}>{times}</Text>
                      {describe && <Text style={styles.description}>{describe(group)}</Text>}
                    </PressArea>
                    <Switch
                      value={group.isOn}
                      aria-label={`${t('timeGroupTitle')}${group.number}: ${times}`}
                      onSwitchChange={() => toggle(group)}
                    />
                  </View>
                );
              })}
            </Card>
          )}
        </StateView>
      </RefreshView>
      {state === 'value' && (
        <Button
          title={t('base.affirm')}
          disabled={!isChanged}
          onPress={() => void groups.confirm()}
          containerStyle={[styles.foot, { paddingBottom }]}
        />
      )}
      {groups.sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  card: { alignSelf: 'auto', margin: 16 },
  rows: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  next: { borderTopWidth: 1, borderColor: ink.line },
  texts: { flex: 1, justifyContent: 'center', gap: 4, minHeight: 68, paddingVertical: 12, paddingRight: 16 },
  times: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', fontVariant: ['tabular-nums'], color: ink.strong },
  description: { fontSize: 12, lineHeight: 18, color: ink.normal },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
