import { FactRows } from '@/components/cards/FactRows';
import { TitledCard } from '@/components/cards/TitledCard';
import { layoutStyles } from '@/components/kit/layoutStyles';
import type { InfoRow } from './inverterRows';

interface InfoListProps {
  title: string;
  options: readonly InfoRow[];
}

/** A card of facts with their names. */
export const InfoList = ({ title, options }: InfoListProps) => (
  <TitledCard title={title} style={layoutStyles.container}>
    <FactRows facts={options.map(({ title: label, ...fact }) => ({ label, ...fact }))} />
  </TitledCard>
);
