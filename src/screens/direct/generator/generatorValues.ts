import { floatCalculator } from '@/core/format/floatCalculator';
import type { RegisterField } from '@/device/protocol/registerAddressMap';
import type { FieldValues } from '@/device/protocol/registerRuns';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

interface Fact {
  field: RegisterField;
  label: TextKey;
  unit?: string;
  /** Rounded to so many, and always shown with them. */
  decimals?: number;
}

interface PhaseFact extends Pick<Fact, 'label' | 'decimals'> {
  fields: readonly [RegisterField, RegisterField, RegisterField];
}

export const stateField = 'DieselRuntimeStatus';
export const methodField = 'DieselSelectionOfAccessMethod';

export const states: Record<number, { text: TextKey; color: string }> = {
  0: { text: 'diesel.notStarted', color: ink.weak },
  1: { text: 'dg.deviceState.normal', color: ink.good },
  2: { text: 'dg.deviceState.abnormal', color: ink.error },
};

export const methods: Record<number, TextKey> = { 0: 'noAccess', 1: 'device.gen', 2: 'device.ats', 3: 'device.grid' };

export const facts: readonly Fact[] = [
  { field: stateField, label: 'realtime.rmd.deviceStatus' },
  { field: 'DieselNameplatePower', label: 'dg.ratedPower', unit: 'kVA' },
  { field: methodField, label: 'dg.accessedMethod' },
  { field: 'DieselFrequency', label: 'dg.frequency', unit: 'Hz', decimals: 0 },
  { field: 'DieselTotalPF', label: 'dg.powerFactor' },
  { field: 'DieselTotalActivePower', label: 'dg.currentPower', unit: 'kW', decimals: 2 },
  { field: 'DieselEday', label: 'dg.dayGe', unit: 'kWh', decimals: 2 },
  { field: 'DieselEtotal', label: 'dg.totalGe', unit: 'kWh', decimals: 2 },
  { field: 'DieselDaliyRuntime', label: 'dg.dailyRunningTime', unit: 'h', decimals: 0 },
  { field: 'DieselAccumulatedRuntime', label: 'dg.totalRunningTime', unit: 'h' },
];

export const phaseFacts: readonly PhaseFact[] = [
  { label: 'dg.voltage', fields: ['DieselPhaseVL1', 'DieselPhaseVL2', 'DieselPhaseVL3'] },
  { label: 'dg.current', fields: ['DieselPhaseAL1', 'DieselPhaseAL2', 'DieselPhaseAL3'] },
  {
    label: 'dg.power',
    fields: ['DieselApparentPowerL1', 'DieselApparentPowerL2', 'DieselApparentPowerL3'],
    decimals: 2,
  },
];

export const lineFacts: readonly PhaseFact[] = [
  { label: 'dg.LL', fields: ['DieselLineVL1L2', 'DieselLineVL2L3', 'DieselLineVL3L1'] },
];

export const generatorFields: readonly RegisterField[] = [
  ...facts.map(({ field }) => field),
  ...[...phaseFacts, ...lineFacts].flatMap(({ fields }) => fields),
];

/** Rounded, halves up; the user's language comes later. */
export function roundedTo(value: FieldValues[string], decimals?: number): FieldValues[string] {
  if (value === null || value === undefined || decimals === undefined) return value;
  const scale = 10 ** decimals;
  return (Math.round(floatCalculator.accMul(Number(value), scale)) / scale).toFixed(decimals);
}
