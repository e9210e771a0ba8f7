import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { ink } from '@/theme/ink';

interface FlowListDetailProps {
  title: string;
  /** Rows without a value are left out: the station has no such part. */
  options: { icon: ReactNode; value?: string | null; label: string }[];
}

/** The parts of a node's figure, and their total. */
export const FlowListDetail = ({ title, options }: FlowListDetailProps) => (
  <View style={styles.detail}>
    <View style={styles.header}>
      <Text style={styles.title}>{title}</Text>
    </View>
    {options.map(
      ({ icon, value, label }) =>
        value !== null &&
        value !== undefined && (
          <View key={label} style={styles.row}>
            {icon}
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>
              <NumberFormatter value={value} />
            </Text>
          </View>
        ),
    )}
  </View>
);

const line = { borderBottomWidth: 1, borderColor: ink.line };

const styles = StyleSheet.create({
  detail: { ...StyleSheet.absoluteFill, paddingHorizontal: 16 },
  header: { ...line, height: 76, paddingTop: 36, paddingRight: 32 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '500', color: ink.strong },
  row: { ...line, height: 86, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, fontSize: 14, lineHeight: 18, color: ink.normal },
  value: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ink.strong, fontVariant: ['tabular-nums'] },
});
