import { numberFormatter } from '@/core/format/formatHelpers';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import { isOverMidnight, periodsMeet } from '../capabilities/timeOverlap';
import { choice, number as numberSetting, options } from './settingBuilders';
import { is } from './settingConditions';
import type { CurrentValue, SettingCode, SettingOption } from './settingTypes';
import { unset } from './shownRegisters';
import { endTime, numbered, startTime, type TimeGroupForm } from './timeGroupForm';
import type { TimeGroup } from './timeGroups';

const CHARGE = 1;

const directions = options([CHARGE, 'directConnection.params.charge'], [2, 'directConnection.params.discharge']);
const chargeModes = options(
  [0, 'directConnection.chargeManager.PVchargingPriority'],
  [1, 'directConnection.chargeManager.PVGridCharging'],
);

type Shown = 'chargeType' | 'chargeModeType' | 'chargePowerLimit';

/** The periods of the day in which an inverter charges or discharges its battery. */
export const chargePeriods: TimeGroupForm<Shown> = {
  count: 6,
  enable: 'cycleEnableFlag',
  start: 'startTime',
  end: 'endTime',
  others: ['chargeType', 'chargeModeType', 'chargePowerLimit'],
  collide: periodsMeet,
  settingsOf: (number) =>
    numbered(number, {
      chargeType: choice('directConnection.chargeManager.chargeSelect', directions, [], { isRequired: true }),
      chargeModeType: choice(
        'directConnection.chargeManager.chargeModeSelect',
        chargeModes,
        [is(`chargeType${number}` as SettingCode, CHARGE)],
        { isRequired: true },
      ),
      chargePowerLimit: numberSetting('directConnection.chargeManager.powerLimit', '[0.0, 100.0]', '%', 10, [], {
        isRequired: true,
      }),
      startTime,
      endTime,
    }),
  unshown: { chargeModeType: unset, disChargeModeType: unset, daySelection: unset },
  questions: [['chargeModeType', 'selectChargeModeTypeInfo']],
};

/** At the device itself a period is written without its switch, and its days stay as they are. */
export const directChargePeriods: TimeGroupForm<Shown | 'disChargeModeType' | 'daySelection'> = {
  ...chargePeriods,
  others: [...chargePeriods.others, 'disChargeModeType', 'daySelection'],
  // One over midnight has to be the only one.
  collide: (one, other) => isOverMidnight(one) || isOverMidnight(other) || periodsMeet(one, other),
  needsChange: true,
  keepsRest: true,
};

const textOf = (list: readonly SettingOption[], value: CurrentValue) => {
  const option = list.find((one) => String(one.value) === String(value));
  return option && i18nFormat(textKey(option.text));
};

/** What the inverter does in a period, such as "Charge: PV charging priority | Power limit 50%". */
export function chargePeriodText({ others }: TimeGroup<Shown>): string {
  const { chargeType, chargeModeType, chargePowerLimit } = others;
  const mode = Number(chargeType) === CHARGE && textOf(chargeModes, chargeModeType);
  const isUnset = Math.round(Number(chargePowerLimit ?? unset) * 10) >= unset;
  const limit = isUnset ? '--' : numberFormatter({ value: chargePowerLimit });
  return [
    `${textOf(directions, chargeType) ?? '--'}: `,
    mode && `${mode} | `,
    `${i18nFormat('directConnection.chargeManager.powerLimit')} ${limit}%`,
  ]
    .filter(Boolean)
    .join('');
}
