import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { ink } from '@/theme/ink';

interface FlowValueDetailProps {
  icon: ReactNode;
  value: number | null;
  unit: string;
  label: string;
}

/** One figure in large digits under the drawing of its node. */
export const FlowValueDetail = ({ icon, value, unit, label }: FlowValueDetailProps) => (
  <View style={styles.detail}>
    {icon}
    <Text style={styles.value}>
      <NumberFormatter value={value} decimal={2} /> {unit}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  detail: { alignItems: 'center', paddingHorizontal: 16 },
  value: {
    marginTop: 18,
    fontSize: 28,
    lineHeight: 34,
    fontWeight: '600',
    color: ink.strong,
    fontVariant: ['tabular-nums'],
  },
  label: { marginTop: 4, fontSize: 16, lineHeight: 24, color: ink.normal, textAlign: 'center' },
});
