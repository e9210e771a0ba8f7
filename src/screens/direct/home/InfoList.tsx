import { CopyableText } from '@/components/cards/CopyableText';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { myStyleSheet } from '@/core/style/myStyleSheet';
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
        value: canCopy ? <CopyableText text={value} /> : value || '--',
      }))}
    />
  </TitledCard>
);

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
});
