import { CopyableText } from './CopyableText';
import { ValueRows } from './ValueRows';

export interface Fact {
  label: string;
  /** Empty when it is not known. */
  value: string;
  canCopy?: boolean;
}

/** What stays the same of a device, line by line; stands in a card. */
export const FactRows = ({ facts }: { facts: readonly Fact[] }) => (
  <ValueRows
    rows={facts.map(({ label, value, canCopy }) => ({
      label,
      value: canCopy && value ? <CopyableText text={value} /> : value || '--',
    }))}
  />
);
