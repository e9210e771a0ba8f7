import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { NumberCommand } from './NumberCommand';
import type { SettingRow } from './useSettingsPage';

interface PairCommandProps {
  rows: readonly [SettingRow, SettingRow];
  isLast?: boolean;
}

/** Two numbers that belong together, side by side: the bounds of a range. */
export function PairCommand({ rows, isLast }: PairCommandProps) {
  const [first, second] = rows;
  return (
    <View style={styles.pair}>
      <View style={styles.number}>
        <NumberCommand row={first} isLast={isLast} />
      </View>
      <Text style={styles.dash}>-</Text>
      <View style={styles.number}>
        <NumberCommand row={second} isLast={isLast} />
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  number: { flex: 1 },
  dash: { marginTop: 30, fontSize: 16, lineHeight: 24, color: ink.normal },
});
