import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { checkByteParts } from '../capabilities/checkByteParts';
import { getArmAndDspVer } from '../capabilities/firmwareVersion';
import type { SerialRule } from '../capabilities/judgeBySnEquation';
import { judgeBySnEquation } from '../capabilities/judgeBySnEquation';
import { handleVersionJudgement } from './handleVersionJudgement';
import { judgeByVersion } from './judgeByVersion';
import { judgePrejudgement } from './judgePrejudgement';
import { is, isNot, version } from './settingConditions';
import type { SettingCondition, SettingContext, VersionRule } from './settingTypes';

const storage = 'A110240000130041';
const gridTied = 'A100240000112001';

test.each<[string, SerialRule, boolean]>([
  [storage, "[12, 13] ∈ ['30']", true],
  [storage, "[12,13] ∈ ['32', '30','31']", true],
  [storage, "[12, 13, 15] ∈ ['318', '304']", true],
  [storage, "[1, 14] ∉ ['50', 'Z1', '70', '84']", true],
  ['8110240000130441', "[1, 14] ∉ ['50', 'Z1', '70', '84']", false],
  ['A11024000013', "[12, 13] ∈ ['30']", false],
])('serial %s, rule %s', (sn, rule, expected) => {
  expect(judgeBySnEquation(sn, rule)).toBe(expected);
});

const firmware = (arm: number, armSub: number, dsp = 0, dspSub = 0) => ({
  firmwareVersion: arm * 2 ** 24 + dsp * 2 ** 16,
  internalFirmwareVersion: armSub * 2 ** 24 + dspSub * 2 ** 16,
});

test.each<[string, Record<string, number>, VersionRule, boolean]>([
  ['the same version', firmware(3, 15), 'arm >= 3.15', true],
  ['one digit less', firmware(3, 5), 'arm >= 3.15', false],
  ['a main version without sub version', firmware(5, 0), 'arm>=5', true],
  ['a sub version of three digits', firmware(1, 100), 'arm >= 1.18', true],
  ['a main version beyond 127', firmware(200, 0), 'arm >= 6', true],
  ['the DSP version', firmware(6, 0, 2, 79), 'dsp >= 2.79', true],
  ['nothing read', {}, 'arm >= 0.1', false],
  ['less than', firmware(2, 9), 'arm < 2.1', true],
])('firmware: %s', (_name, v3Data, equation, expected) => {
  expect(judgeByVersion({ v3Data, equation, sn: storage })).toBe(expected);
});

test('older series need no firmware test unless it is asked for', () => {
  const question = { v3Data: firmware(1, 0), equation: 'arm >= 5', sn: gridTied } as const;
  expect(judgeByVersion(question)).toBe(true);
  expect(judgeByVersion({ ...question, stepCheck: false })).toBe(false);
  expect(getArmAndDspVer(firmware(3, 5, 2, 36))).toEqual({ arm: 3.05, dsp: 2.36 });
});

test('a rule that no table may hold raises an error', () => {
  // @ts-expect-error a version rule needs an operator
  expect(() => judgeByVersion({ v3Data: {}, equation: 'arm > 5', sn: storage })).toThrow('未知判定类型');
  // @ts-expect-error a serial rule needs its sign
  expect(() => judgeBySnEquation(storage, "[12, 13] ['30']")).toThrow();
});

test('bytes of a register', () => {
  const rule = { settingCode: 'CommunicationMode', options: { low8: 5 } } as const;
  expect(checkByteParts({ CommunicationMode: 261 }, rule)).toBe(true);
  expect(checkByteParts({ CommunicationMode: '262' }, rule)).toBe(false);
  expect(checkByteParts({}, rule)).toBe(false);
  expect(checkByteParts({ CommunicationMode: 0x0105 }, { ...rule, options: { high8: [1, 2], low8: 5 } })).toBe(true);
});

test('the oldest firmware for a setting depends on the series', () => {
  const base = [is('deviceRole', 2)];
  expect(handleVersionJudgement({ sn: storage, code: 'OffGridParallelNumber', prejudgement: base })).toEqual([
    ...base,
    version('arm >= 6'),
    version('dsp >= 4'),
  ]);
  expect(handleVersionJudgement({ sn: 'A110240000131041', code: 'GridPhaseSequence', prejudgement: base })).toBe(base);
});

test.each<[string, SettingCondition, unknown, boolean]>([
  ['a number and its text are the same', is('workMode', 258), '258', true],
  ['an unread value equals nothing', is('workMode', 0), undefined, false],
  ['an unread value differs from everything', isNot('batteryMode', 196608), undefined, true],
  ['a text in a list of numbers', is('toUWorkMode', [1026, 1027]), '1026', true],
  ['no value is not 0', is('noPowerControlModel', [0, 1]), null, false],
  ['a text of the wanted form', { type: 'pattern', settingCode: 'IP', value: /^192\./ }, '192.168.1.2', true],
  ['no text has no form', { type: 'pattern', settingCode: 'IP', value: /./ }, undefined, false],
  ['a test by name', { type: 'fun', settingCode: 'sn', funKey: 'judgeMpptBotton' }, undefined, true],
  ['a test that fails', { type: 'fun', settingCode: 'workMode', funKey: 'judgeMpptBotton' }, 'A100240000101031', false],
])('conditions: %s', (_name, condition, value, expected) => {
  const context: SettingContext = {
    sn: storage,
    link: 'cloud',
    deviceType: InverterTypeEnum.STORAGE_INVERTER,
    arm: 0,
    dsp: 0,
    current: () => value as string,
    read: () => undefined,
  };
  expect(judgePrejudgement({ prejudgement: [condition] }, context)).toBe(expected);
});
