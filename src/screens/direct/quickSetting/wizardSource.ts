import { directSource } from '@/device/directSettings/directSource';
import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import { judgePrejudgement } from '@/device/settings/judgePrejudgement';
import type { PageSetting, SettingContext } from '@/device/settings/settingTypes';
import type { SettingsSource } from '@/device/settings/source';

/** The device in session, whose work mode is shown also where it cannot be chosen, as on many masters. */
export function wizardSource(): SettingsSource<DirectSettingCode> {
  const source = directSource();
  const { workMode } = source.settingMap;
  const shown: PageSetting = {
    ...(workMode as PageSetting),
    prejudgement: undefined,
    showOnly: (context: SettingContext) => !judgePrejudgement(workMode, context),
  };
  return { ...source, settingMap: { ...source.settingMap, workMode: shown } };
}
