import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { isLegalValue } from '../../capabilities/isLegalValue';
import { choice, labelled, number, options, toggle } from '../settingBuilders';
import { is } from '../settingConditions';
import type { RangeText, SettingTable } from '../settingTypes';

const collector = is('deviceType', InverterTypeEnum.SMART_DEVICE_COLLECTOR);
const meter = is('deviceType', InverterTypeEnum.SMART_DEVICE_METER);
const charger = [is('deviceType', InverterTypeEnum.CHARGING_STATION)];

const threePhaseMeters = ['QMK-MA(3P)', 'QMK-5A(3P)', 'ZK-MA(3P)', 'ZK-5A(3P)'];
const smallMeters = ['QMK-MA(1P)', 'QMK-MA(2P)', 'ZK-MA(1P)', 'ZK-MA(2P)'];

/** Dataloggers, meters and EV chargers. */
export const smartDeviceSettings = {
  c_antiRefluxState: toggle('directConnection.index.exportLimit', [collector]),
  c_upPowerPct: number('inverter.upPowerPct', '[-2100.000, 2100.000]', 'kW', 1000, [
    collector,
    is('c_antiRefluxState', 1),
  ]),
  inverterCount: number('inverter.count', '[0, 30]', ':1', 1, [collector], { extraDesc: 'inverter.count.tips' }),
  c_ctRate: number('directConnection.index.CTratio', '[1, 6000]', ':1', 1, [meter, is('modelType', ['QMK-5A(3P)'])]),
  PowerGridType: choice(
    'directConnection.index.gridType',
    options([0, 'directConnection.index.Wye'], [1, 'directConnection.index.Delta']),
    [meter, is('modelType', threePhaseMeters)],
  ),
  PowerGridFrequency: choice('directConnection.params.gridFrequency', labelled([0, '50Hz'], [1, '60Hz']), [
    meter,
    is('modelType', [...threePhaseMeters, ...smallMeters]),
  ]),

  cpmainbreakercurrentlimit: number('inverter.cpmainbreakercurrentlimit', '[6, 1000]', 'A', 1, charger),
  cpdischargesoclimit: number('inverter.cpdischargesoclimit', '[10.0, 100.0]', '%', 10, charger),
  cpmaxgridchargepowerlimit: number(
    'inverter.cpmaxgridchargepowerlimit',
    ({ current }) => {
      const ratedPower = Number(current('cpmaxchargepower'));
      return ratedPower ? `[0, ${ratedPower}]` : '[0, ∞)';
    },
    'KW',
    10,
    charger,
    { extraDesc: 'nverter.cpmaxgridchargepowerlimit.extraDesc' },
  ),
  cpmaxchargepowerlimit: number(
    'inverter.cpmaxchargepowerlimit',
    ({ current }) => (isLegalValue(String(current('acchargerdevicesn') ?? '')).message || '[0.0, ∞)') as RangeText,
    'kW',
    10,
    charger,
    { isNumberJudged: true },
  ),
} satisfies SettingTable;
