import { Text, View } from 'react-native';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { CopyButton } from '@/components/kit/CopyButton';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { InfoRow } from './inverterRows';

interface InfoListProps {
  title: string;
  options: readonly InfoRow[];
}

/** A card of facts with their names. */
export const InfoList = ({ title, options }: InfoListProps) => (
  <TitledCard title={title} style={styles.card}>
    <ValueRows
      rows={options.map(({ title: label, value, canCopy }) => ({
        label,
        value: canCopy ? <Copyable text={value} /> : value || '--',
      }))}
    />
  </TitledCard>
);

const Copyable = ({ text }: { text: string }) => (
  <View style={styles.copyable}>
    <Text style={styles.text}>{text}</Text>
    <CopyButton text={text} />
  </View>
);

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  copyable: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
