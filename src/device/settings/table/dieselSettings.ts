import { parseNumber } from '@/core/format/parseNumber';
import { choice, explained, number, options, pageLink, toggle } from '../settingBuilders';
import { is } from '../settingConditions';
import type { SettingContext, SettingTable } from '../settingTypes';

const bySoc = [is('DieselControlModel', 2)];

const manual = explained(0, 'diesel.manualControl');
const automatic = explained(1, 'diesel.autoControl');
const soc = explained(2, 'diesel.socControl');
const gridPort = 3;

/** A generator that stops no higher than it starts would do neither. */
function stopConflict(stop: number, { current }: SettingContext) {
  const start = parseNumber(String(current('DieselStartSOC') ?? ''));
  return start !== undefined && stop <= start ? 'diesel.socRangeTip' : undefined;
}

export const dieselSettings = {
  DieselSelectionOfAccessMethod: pageLink('diesel.accessMethod', '/screens/paramsController/accessMethod', undefined, {
    warning: 'diesel.changeAccessMethodTip',
    options: options([0, 'noAccess'], [1, 'device.gen'], [2, 'device.ats'], [3, 'device.grid']),
  }),
  DieselControlModel: choice('diesel.controlMode', ({ current }) =>
    Number(current('DieselSelectionOfAccessMethod')) === gridPort
      ? options(manual, soc)
      : options(manual, automatic, soc),
  ),
  DieselNameplatePower: number('diesel.nameplatePower', '(0.0, 9999.0]', 'kVA', 1000),
  DieselMaxGeneratorPowerLimit: number('diesel.maxGeneratorPowerLimit', '[0.0, 100.0]', '%', 10),
  DieselStartDelay: number('diesel.startDelay', '[30, 1200]', 's', 1),
  DieselStopDelay: number('diesel.stopDelay', '[30, 1200]', 's', 1),
  DieselEngineOutputMode: choice('diesel.outputMode', options([0, 'diesel.loadOnly'], [1, 'diesel.batteryCharging'])),
  DieselStart: toggle('diesel.startOrStop', [is('DieselControlModel', 0)]),
  DieselStartSOC: number('diesel.startSOC', '[0.0, 100.0]', '%', 10, bySoc, { type: 'range' }),
  DieselStopSOC: number('diesel.stopSOC', '[0.0, 100.0]', '%', 10, bySoc, { type: 'range', crossCheck: stopConflict }),
} satisfies SettingTable;
