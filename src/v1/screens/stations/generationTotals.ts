import type { GenerationTotals } from '@/api/types';
import type { GenerationV1 } from '@/v1/api/station';

/** What a station has made, in the words of the current interface. */
export const generationTotals = (made: GenerationV1 | null | undefined): Partial<GenerationTotals> => ({
  powerGenerationToday: made?.todayEnergy,
  powerGenerationTodayUnit: made?.todayEnergyUnit,
  powerGenerationMonth: made?.monthEneregy,
  powerGenerationMonthUnit: made?.monthEneregyUnit,
  powerGenerationYear: made?.yearEnergy,
  powerGenerationYearUnit: made?.yearEnergyUnit,
  cumulativePowerGeneration: made?.totalEnergy,
  cumulativePowerGenerationUnit: made?.totalEnergyUnit,
});
