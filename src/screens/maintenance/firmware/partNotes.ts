import type { FirmwareVersionInfo } from '@/api/deviceOpsApi';

type Part = NonNullable<FirmwareVersionInfo['firmwareReqs']>[number];

/** Those without a type come last. */
const byType = ({ firmwareType: a }: Part, { firmwareType: b }: Part): number => {
  if (!a || !b) return Number(!a) - Number(!b);
  return a < b ? -1 : Number(a > b);
};

/** What is new in each part of a firmware, in the language of this name. A note without a language is for all. */
export const partNotes = (parts: readonly Part[], languageName: string): string[] =>
  parts
    .filter(Boolean)
    .sort(byType)
    .map(
      ({ hardwareVersionDesc }) =>
        hardwareVersionDesc?.find((note) => note && languageName.includes(note.v ?? ''))?.desc ?? '',
    );
