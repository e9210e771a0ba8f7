import type { SettingsPage } from '@/components/settings/useSettingsPage';
import type { SettingEdits } from '@/device/settings/commandTypes';
import type { CurrentValue } from '@/device/settings/settingTypes';
import { unset } from '@/device/settings/shownRegisters';

/** New from the factory, a device has no grid code and no battery model. Some take two registers. */
export const isChosen = (value: CurrentValue): boolean =>
  !!String(value ?? '') && value !== '--' && ![Number(value), Math.floor(Number(value) / 0x10000)].includes(unset);

/**
 * What somebody agrees to by going on: all changes, and what the device holds besides, unless it is off or was never
 * set. The export limit is read rounded, so an untouched one stays as it is.
 */
export function confirmedValues({ sections, context, edits }: Pick<SettingsPage, 'sections' | 'context' | 'edits'>) {
  const held = sections
    .flatMap(({ options }) => options.flat())
    .filter((code) => code !== 'upPowerPct')
    .map((code) => [code, context.read(code)] as const)
    .filter(([, value]) => isChosen(value) && Number(value) !== 0);
  return { ...Object.fromEntries(held), ...edits } as SettingEdits;
}
