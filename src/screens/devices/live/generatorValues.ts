import type { ComponentProps } from 'react';
import type { GeneratorDetail } from '@/api/deviceApi';
import type { GeneratorCards } from '@/components/devices/GeneratorCards';

type PhaseRows = ComponentProps<typeof GeneratorCards>['phases'];
type Item = GeneratorDetail['dgGroupLabelList'][number]['list'][number];

/** The code of a caption, and those of its values. */
const phases = {
  'dg.voltage': ['DGVL1', 'DGVL2', 'DGVL3'],
  'dg.current': ['DGIL1', 'DGIL2', 'DGIL3'],
  'dg.power': ['DGCurrentPowerL1', 'DGCurrentPowerL2', 'DGCurrentPowerL3'],
};
const lines = { 'dg.LL': ['DGVL1L2', 'DGVL2L3', 'DGVL3L1'] };

/** What a generator does, as its cards show it. */
export function generatorValues({ dgGroupLabelList }: Partial<GeneratorDetail>) {
  const [basics, running] = [0, 1].map((place): Item[] => dgGroupLabelList?.[place]?.list?.filter(Boolean) ?? []);
  const rows = (table: Record<string, string[]>): PhaseRows =>
    Object.entries(table).map(([caption, codes]) => ({
      label: running.find(({ label1Code }) => label1Code === caption)?.label1Name ?? '',
      values: codes.map((code) => running.find(({ label2Code }) => label2Code === code)?.value ?? null),
    }));
  return { basics, phases: rows(phases), lines: rows(lines) };
}
