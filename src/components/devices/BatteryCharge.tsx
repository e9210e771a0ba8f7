import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { Figure } from '@/api/types';
import { quantityText } from '@/core/format/formatHelpers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface BatteryChargeProps {
  /** With its sign: "80%". */
  soc: Figure | undefined;
  style?: StyleProp<ViewStyle>;
}

/** A battery as full as it is, and how full that is. */
export function BatteryCharge({ soc, style }: BatteryChargeProps) {
  const charge = Math.min(100, Number.parseFloat(String(soc ?? 0)) || 0);
  return (
    <View style={[styles.charge, style]}>
      <View style={styles.battery}>
        <View style={[styles.bar, { width: charge && `${Math.max(charge, 5)}%` }]} />
      </View>
      <View style={[styles.pole, charge === 100 && styles.fullPole]} />
      <Text style={styles.soc}>{quantityText(String(soc ?? '').replace('%', ''), '%')}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  charge: { flexDirection: 'row', alignItems: 'center' },
  battery: { width: 27, height: 17, padding: 1, borderWidth: 1, borderRadius: 3, borderColor: ink.weak },
  bar: { height: 13, borderRadius: 1, backgroundColor: ink.good },
  pole: { width: 2, height: 7, borderTopRightRadius: 2, borderBottomRightRadius: 2, backgroundColor: ink.weak },
  fullPole: { backgroundColor: ink.good },
  soc: { marginLeft: 4, fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
});
