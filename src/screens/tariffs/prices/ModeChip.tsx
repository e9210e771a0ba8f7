import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { priceModeOf } from './priceModeOf';

/** A planned work mode after a square in its colour. */
export function ModeChip({ workMode }: { workMode: string }) {
  const { name, color } = priceModeOf(workMode);
  return (
    <View style={styles.mode}>
      <View style={[styles.square, { backgroundColor: color }]} />
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  mode: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 10, height: 10, borderRadius: 2 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
