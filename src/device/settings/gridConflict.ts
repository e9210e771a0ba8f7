import { parseNumber } from '@/core/format/parseNumber';
import type { TextKey } from '@/i18n/dictionary';
import { isPercentLimit } from './exportLimit';
import type { CurrentValue, SettingContext } from './settingTypes';

const numberOf = (value: CurrentValue) => parseNumber(String(value ?? '')) ?? Number.NaN;

/** On the direct link only firmware from ARM 2 on knows the import limit, and a limit in percent cannot be compared. */
const canCompare = (context: SettingContext) =>
  context.link === 'cloud' || (context.arm >= 2 && !isPercentLimit(context));

/** An export limit of -5 kW orders 5 kW to be taken from the grid: an import limit below that contradicts it. */
const conflict = (exportLimit: number, importLimit: number) =>
  importLimit < -exportLimit ? 'AIMode.gridPowerConflict' : undefined;

export function exportLimitConflict(exportLimit: number, context: SettingContext): TextKey | undefined {
  const applies = canCompare(context) && Number(context.current('compensate')) === 1;
  return applies ? conflict(exportLimit, numberOf(context.current('powerFromGrid'))) : undefined;
}

export function importLimitConflict(importLimit: number, context: SettingContext): TextKey | undefined {
  const applies = canCompare(context) && Number(context.current('antiRefluxState')) === 1;
  return applies ? conflict(numberOf(context.current('upPowerPct')), importLimit) : undefined;
}
