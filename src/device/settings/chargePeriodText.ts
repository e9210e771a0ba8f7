import { quantityText } from '@/core/format/formatHelpers';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import { CHARGE, chargeModes, directions, type Shown } from './chargePeriods';
import type { CurrentValue, SettingOption } from './settingTypes';
import { unset } from './shownRegisters';
import type { TimeGroup } from './timeGroups';

const textOf = (list: readonly SettingOption[], value: CurrentValue) => {
  const option = list.find((one) => String(one.value) === String(value));
  return option && i18nFormat(textKey(option.text));
};

/** What the inverter does in a period, such as "Charge: PV charging priority | Power limit 50%". */
export function chargePeriodText({ others }: TimeGroup<Shown>): string {
  const { chargeType, chargeModeType, chargePowerLimit } = others;
  const mode = Number(chargeType) === CHARGE && textOf(chargeModes, chargeModeType);
  const isUnset = Math.round(Number(chargePowerLimit ?? unset) * 10) >= unset;
  const limit = isUnset ? '--%' : quantityText(chargePowerLimit, '%');
  return [
    `${textOf(directions, chargeType) ?? '--'}: `,
    mode && `${mode} | `,
    `${i18nFormat('directConnection.chargeManager.powerLimit')} ${limit}`,
  ]
    .filter(Boolean)
    .join('');
}
