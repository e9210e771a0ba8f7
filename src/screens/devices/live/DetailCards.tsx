// biome-ignore-all lint/suspicious/noArrayIndexKey: a device may send a name twice, and cards have no state
import { PhaseTable } from '@/components/cards/PhaseTable';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import type { DetailCard, DetailLine } from './groupCard';
import { StatusWord } from './StatusWord';
import { SubStatusLabel, SubStatusValue } from './SubStatus';

/** Lines of a card as they are drawn. */
export const shownLines = (lines: readonly DetailLine[]) =>
  lines.map(({ label, value, isStatus, entry }) => {
    if (isStatus) return { label, value: <StatusWord status={value} /> };
    if (!entry) return { label, value };
    return { label: <SubStatusLabel entry={entry} />, value: <SubStatusValue tag={entry.tag} text={value} /> };
  });

/** The values of a device, group by group. */
export const DetailCards = ({ cards }: { cards: readonly DetailCard[] }) =>
  cards.map(({ title, parts }, place) => (
    <TitledCard key={place} title={title}>
      {parts.map((part, index) =>
        Array.isArray(part) ? <ValueRows key={index} rows={shownLines(part)} /> : <PhaseTable key={index} {...part} />,
      )}
    </TitledCard>
  ));
