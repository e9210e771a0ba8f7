import { directSource } from '@/device/directSettings/directSource';
import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import { judgePrejudgement } from '@/device/settings/judgePrejudgement';
import { conditionsSince } from '@/device/settings/settingConditions';
import type { PageSetting, SettingContext } from '@/device/settings/settingTypes';
import type { SettingsSource } from '@/device/settings/source';

/** The device in session, whose work mode is shown also where it cannot be chosen, as on many masters. */
export function wizardSource(): SettingsSource<DirectSettingCode> {
  const source = directSource();
  const { workMode, ctRate } = source.settingMap;
  const canChoose = (context: SettingContext) => {
    const { deviceRole, sn } = context;
    const forMaster = deviceRole === 2 ? conditionsSince(sn, 'slotsOfMaster') : undefined;
    return judgePrejudgement(forMaster ? { prejudgement: forMaster, stepVersionCheck: false } : workMode, context);
  };
  const shown: PageSetting = {
    ...(workMode as PageSetting),
    prejudgement: undefined,
    showOnly: (context: SettingContext) => !canChoose(context),
  };
  // Its range is written like those of the rows beside it.
  const settingMap = { ...source.settingMap, ctRate: { ...ctRate, rangeStyle: undefined }, workMode: shown };
  return { ...source, settingMap };
}
