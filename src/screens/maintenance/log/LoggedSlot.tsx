import { ValueRows } from '@/components/cards/ValueRows';
import { ModeName } from '@/components/settings/ModeName';
import { numberFormatter } from '@/core/format/formatHelpers';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { settingMap } from '@/device/cloudSettings/settingMap';
import { anyDevice } from '@/device/settings/anyDevice';
import { settingTexts } from '@/device/settings/settingTexts';
import type { ToUSlot } from '@/device/settings/timePlan';
import { paramsOf } from '@/device/settings/workModeParams';

/** A slot of a time-of-use plan that was sent. A parameter that was left out is 0 in the device. */
export function LoggedSlot({ slot }: { slot: ToUSlot }) {
  const { t } = useI18nFormat();
  const params = paramsOf(slot).map((code) => {
    const { title, unit, options } = settingTexts(settingMap[code], anyDevice);
    const value = slot[code] ?? 0;
    const text = options.length
      ? t(Number(value) === 1 ? 'paramsSetting.switchOn' : 'paramsSetting.switchOff')
      : `${numberFormatter({ value })} ${unit}`;
    return { label: t(textKey(title)), value: text };
  });
  return (
    <ValueRows rows={[{ label: <ModeName mode={slot.toUWorkMode} isStrong />, value: slot.timeRange }, ...params]} />
  );
}
