import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { isWholeMode, paramsOf, type WorkMode } from '@/device/settings/workModeParams';
import { useSettingsPage } from './useSettingsPage';

const sections = [{ options: groupConfig.toUGroup.options.filter((code) => code !== 'timeRange') }];

/**
 * Changes a work mode with its parameters: that of a slot of a plan, or that of a price level. Nothing is read from a
 * device or written to one. The rated power, in kW, bounds what goes to the grid.
 */
export function useWorkModeForm(held: WorkMode, ratedPower?: number) {
  // The bounds are alike on all models.
  const page = useSettingsPage({ source: cloudSource('', { ratedPower }), sections, values: held });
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
