import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { isWholeMode, paramsOf, type WorkMode } from '@/device/settings/workModeParams';
import { useSettingsPage } from './useSettingsPage';

const sections = [{ options: groupConfig.toUGroup.options.filter((code) => code !== 'timeRange') }];

/** Its rated power is in kW. */
export interface PlannedInverter {
  sn: string;
  ratedPower?: number | string | null;
}

/**
 * Changes a work mode with its parameters: that of a slot of a plan, or that of a price level. Nothing is read from a
 * device or written to one. The brand and the rated power of the inverter bound what goes to the grid.
 */
export function useWorkModeForm(held: WorkMode, { sn, ratedPower }: PlannedInverter) {
  const page = useSettingsPage({ source: cloudSource(sn, { ratedPower }), sections, values: held });
  const shown = (code: keyof WorkMode) => page.rowOf(code).value ?? undefined;
  const toUWorkMode = shown('toUWorkMode');
  const params = paramsOf({ toUWorkMode }).map((code) => [code, shown(code)]);
  const mode: WorkMode = { toUWorkMode, ...Object.fromEntries(params) };
  return {
    rowOf: page.rowOf,
    /** As it is on the page now. */
    mode,
    isChanged: Object.keys(page.edits).length > 0,
    /** Nothing is missing, and everything can be written. */
    isComplete: page.isValid && isWholeMode(mode),
  };
}

export type WorkModeFormState = ReturnType<typeof useWorkModeForm>;
