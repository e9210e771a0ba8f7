import { memo } from 'react';
import type { AlarmRecord } from '@/api/alarmApi';
import { NoticeLines } from '@/components/cards/NoticeLines';
import { AfciClearButton } from '@/components/devices/AfciClearButton';
import { Badge } from '@/components/kit/Badge';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface AlarmCardItemProps {
  item: AlarmRecord;
  onPress: (item: AlarmRecord) => void;
  onCleared: () => void;
}

/** One alarm in a list. */
export const AlarmCardItem = memo(function AlarmCardItem({ item, onPress, onCleared }: AlarmCardItemProps) {
  const { t } = useI18nFormat();
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <PressArea shade="area" onPress={() => onPress(item)} style={styles.alarm}>
        <NoticeLines
          level={item.status}
          title={item.alarmName}
          sign={<Badge text={item.alarmId} />}
          rows={[
            { label: t('overView.siteName'), value: item.stationName, isWhole: true },
            { label: 'SN', value: item.deviceSN },
            { label: t('warn.alarmStatus'), value: item.alarmStatus && String(item.alarmStatus).split(' ')[0] },
          ]}
          time={serverTime(item.beginAlarmTime, item.stationUTC)}
        />
      </PressArea>
      {/* Not within the press area: screen readers take that as one piece. */}
      <AfciClearButton item={item} onCleared={onCleared} />
    </Card>
  );
});

const styles = myStyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 12 },
  content: { padding: 0, overflow: 'hidden' },
  alarm: { padding: 16 },
});
