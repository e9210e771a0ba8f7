import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { directConnect } from '@/core/session/sessionGlobals';
import {
  dealUpPowerPct03Result,
  dealUpPowerPct16Result,
  dealUpPowerPctRange,
  judgeByVersionForDirect,
} from './directSettingUtil';

const grid = { sn: 'A100250000112048', deviceType: InverterTypeEnum.GRID_INVERTER, standardPower: '10.00kW' };
const storage = { sn: 'A110250000130048', deviceType: InverterTypeEnum.STORAGE_INVERTER, standardPower: '10.00kW' };
const unnamed = { ...grid, standardPower: '--' };

// Each limit is read as a percentage, shown, and written back as thousandths.
test.each([
  ['a grid inverter', grid, { deviceRole: 0, armVer: 1 }, 0, '50.0', '5.0kW', 500, -1, 50],
  ['a single storage inverter', storage, { deviceRole: 0, armVer: 1 }, 20000, '-10.0', '-1.0kW', -100, -1, 50],
  ['a master', storage, { deviceRole: 2, armVer: 3.15 }, 20000, '25.0', '5.0kW', 250, -2, 100],
  ['a master with old firmware', storage, { deviceRole: 2, armVer: 1.5 }, 20000, '50.0', '50.0%', 500, -100, 100],
  ['a master of unknown power', storage, { deviceRole: 2, armVer: 3.15 }, 0, '50.0', '50.0%', 500, -10, 500],
  ['a model of unknown power', unnamed, { deviceRole: 0, armVer: 3.15 }, 0, '50.0', '50.0%', 500, -10, 500],
])('the export limit of %s', (_, info, session, systemRatedPower, upPowerPct, value, register, start, end) => {
  Object.assign(directConnect, session);
  const values = { upPowerPct, systemRatedPower };
  const shown = Number.parseFloat(value);
  expect(dealUpPowerPct03Result(info, values, true)).toEqual({ value, oldTitileFlag: value.endsWith('%') });
  expect(Number(dealUpPowerPct03Result(info, values))).toBe(shown);
  expect(dealUpPowerPct16Result(info, systemRatedPower, shown)).toBe(register);
  expect(dealUpPowerPctRange(info, values)).toEqual({ start, end });
});

test('a limit beyond the register is held at its ends; one that was not read shows nothing', () => {
  const small = { ...grid, standardPower: '5.00kW' };
  expect([200, -200].map((kw) => dealUpPowerPct16Result(small, undefined, kw))).toEqual([32767, -32767]);
  expect(dealUpPowerPct03Result(grid, {}, true).value).toBe('');
});

test('firmware rules look at the session, except for series without a test', () => {
  Object.assign(directConnect, { armVer: 3.05, dspVer: 2 });
  expect(judgeByVersionForDirect('arm >= 3.15', 'A100250000101018')).toBe(true);
  expect(judgeByVersionForDirect('arm >= 3.15', 'A110250000131028')).toBe(false);
  expect(judgeByVersionForDirect('dsp >= 2', 'A110250000131028')).toBe(true);
  expect(judgeByVersionForDirect('hardVer = 1.5', 'A110250000131028', { hardVersion1: 1, hardVersion2: 5 })).toBe(true);
});
