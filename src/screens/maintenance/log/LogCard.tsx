import { Text, View } from 'react-native';
import type { DeviceLogEntry } from '@/api/deviceOpsApi';
import { TimeHead } from '@/components/cards/TimeHead';
import { Card } from '@/components/kit/Card';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** One entry of the operation log, with the first thing that was changed. */
export function LogCard({ entry, onPress }: { entry: DeviceLogEntry; onPress: () => void }) {
  const { t } = useI18nFormat();
  const [change] = entry.content ?? [];
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} onPress={onPress}>
      <TimeHead time={serverTime(entry.operateTime, entry.stationUTC) || '--'} />
      <View style={styles.lines}>
        <Text style={styles.kind}>{entry.logType || '--'}</Text>
        <Text style={styles.text}>{entry.operator || '--'}</Text>
        {change && (
          <View style={styles.change}>
            <Text style={[styles.text, styles.name]}>{change.address && t(textKey(change.address))}</Text>
            <Text style={styles.value}>{change.value}</Text>
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { marginBottom: 12 },
  content: { paddingVertical: 0 },
  lines: { gap: 4, paddingVertical: 12 },
  kind: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
  change: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  value: { flexShrink: 0, maxWidth: '60%', fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.strong },
});
