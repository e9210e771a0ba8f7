import { ModeName } from '@/components/settings/ModeName';
import { quantityText } from '@/core/format/formatHelpers';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import { anyDevice } from '@/device/settings/anyDevice';
import { settingMap } from '@/device/settings/settingMap';
import { settingTexts } from '@/device/settings/settingTexts';
import type { ToUSlot } from '@/device/settings/timePlan';
import { paramsOf } from '@/device/settings/workModeParams';

/** A slot of a time-of-use plan that was sent, line by line. */
export function slotRows(slot: ToUSlot) {
  const params = paramsOf(slot).map((code) => {
    const { title, unit, options } = settingTexts(settingMap[code], anyDevice);
    const value = slot[code];
    const label = i18nFormat(textKey(title));
    if (value === undefined) return { label, value: '--' };
    const text = options.length
      ? i18nFormat(Number(value) === 1 ? 'paramsSetting.switchOn' : 'paramsSetting.switchOff')
      : quantityText(value, unit);
    return { label, value: text };
  });
  return [{ label: <ModeName mode={slot.toUWorkMode} isStrong />, value: slot.timeRange }, ...params];
}
