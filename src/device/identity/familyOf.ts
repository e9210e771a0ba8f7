import { charsAt } from './charsAt';
import { type Family, type FamilyFact, families, type Since } from './families';

/** The two characters that name the device's series; one that nobody here knows yet has others than `families`. */
export const seriesOf = (sn: string) => charsAt(sn, 12, 13);

export const familyOf = (sn: string): Family | undefined =>
  (families as Readonly<Record<string, Family | undefined>>)[seriesOf(sn)];

export const kindOf = (sn: string) => familyOf(sn)?.kind;

/** Whether the catalogue has the model as well, not just its family. */
export function isKnownModel(sn: string): boolean {
  const power = charsAt(sn, 15);
  return !!power && Object.keys(familyOf(sn)?.models ?? {}).some((powerCodes) => powerCodes.includes(power));
}

export const sinceWhen = (sn: string, fact: FamilyFact): Since =>
  (familyOf(sn)?.since as Partial<Record<FamilyFact, Since>> | undefined)?.[fact] ?? false;

export function asksFirmware(sn: string): boolean {
  const family = familyOf(sn);
  return family?.kind === 'secondHybrid' && family.asksFirmware;
}

/** Whether a device with this firmware has it. */
export function hasSince(sn: string, fact: FamilyFact, { arm, dsp }: { arm: number; dsp: number }): boolean {
  const since = sinceWhen(sn, fact);
  return typeof since === 'boolean' ? since : arm >= (since.arm ?? 0) && dsp >= (since.dsp ?? 0);
}
