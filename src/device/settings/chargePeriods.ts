import { isOverMidnight, periodsMeet } from '../capabilities/timeOverlap';
import { choice, number as numberSetting, options } from './settingBuilders';
import { is } from './settingConditions';
import type { SettingCode } from './settingTypes';
import { unset } from './shownRegisters';
import { endTime, numbered, startTime, type TimeGroupForm } from './timeGroupForm';

export const CHARGE = 1;

export const directions = options([CHARGE, 'directConnection.params.charge'], [2, 'directConnection.params.discharge']);
export const chargeModes = options(
  [0, 'directConnection.chargeManager.PVchargingPriority'],
  [1, 'directConnection.chargeManager.PVGridCharging'],
);

export type Shown = 'chargeType' | 'chargeModeType' | 'chargePowerLimit';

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
