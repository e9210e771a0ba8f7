import { directSource } from '@/device/directSettings/directSource';
import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import { judgePrejudgement } from '@/device/settings/judgePrejudgement';
import { conditionsSince } from '@/device/settings/settingConditions';
import type { PageSetting, SettingContext } from '@/device/settings/settingTypes';
import type { SettingsSource } from '@/device/settings/source';

/**
 * The device in session, whose work mode is shown also where it cannot be chosen, as on many masters. Ranges are written
 * alike on all rows.
 */
export function wizardSource(): SettingsSource<DirectSettingCode> {
  const source = directSource();
  const { workMode, upPowerPct, powerFromGrid, ctRate } = source.settingMap;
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
  const ranges = Object.fromEntries(
    Object.entries({ upPowerPct, powerFromGrid, ctRate }).map(([code, row]) => [
      code,
      { ...row, rangeStyle: undefined },
    ]),
  );
  return { ...source, settingMap: { ...source.settingMap, ...ranges, workMode: shown } };
}
