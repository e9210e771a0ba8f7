import type { MeterCheckResult, MeterCheckStatus } from '@/api/deviceTestApi';
import { type CheckedPart, findingOf, obstacleOf, partProblem } from './meterCheck';

const ready: MeterCheckStatus = { deviceStatus: 2, faultArmFlag2: 0, meterConnected: 1, checking: 0, meterStatus: 1 };
const told = (fields: object) => ({ ...ready, ...fields }) as MeterCheckStatus;

test.each<[CheckedPart, keyof MeterCheckStatus, unknown[], unknown[]]>([
  ['inverter', 'deviceStatus', [2, 5, '2'], [0, 1, 3, 4, -1, undefined]],
  ['battery', 'faultArmFlag2', [0, 2, undefined], [1, '1']],
  ['meter', 'meterConnected', [1, undefined], [0, '0']],
])('the %s is ready or not', (part, field, good, bad) => {
  const isReady = (value: unknown) => !partProblem(part, told({ [field]: value }));
  expect([good.map(isReady), bad.map(isReady)]).toEqual([good.map(() => true), bad.map(() => false)]);
});

test.each([
  [{}, undefined],
  [{ deviceStatus: 7, faultArmFlag2: 2, meterConnected: 2 }, undefined],
  [{ deviceStatus: 5, meterConnected: 0 }, 'inverterError'],
  [{ deviceStatus: '-1', faultArmFlag2: 1 }, 'inverterOffLine'],
  [{ faultArmFlag2: 1, meterConnected: 0 }, 'batteryAccessError'],
  [{ meterConnected: 0 }, 'meterAccessError'],
])('%j keeps the check from starting: %s', (fields, name) => {
  expect(obstacleOf(told(fields))?.name).toBe(name);
});

const phase = { inverterSide: 'L1', smartSide: 'L1', sensorAns: '0', resultDescri: '' };

test.each<[string, MeterCheckResult, unknown]>([
  ['no answer at all', {}, { kind: 'error', name: 'meterAccessError', rows: [] }],
  ['a meter out of reach', { bit0: 0, bit1: 0, bit2: 1, bit3: 0 }, { kind: 'error', name: 'meterAccessError' }],
  ['still running', { bit0: 1, bit1: 1, bit2: 0, bit3: 0 }, 'running'],
  ['running and done', { bit0: 1, bit1: 1, bit2: 1, bit3: 0 }, 'silent'],
  ['ended without a verdict', { bit0: 1, bit1: 0, bit2: 0, bit3: 0 }, { kind: 'warn', name: 'meterError2', rows: [] }],
  ['not told whether it is done', { bit0: 1, bit1: 0, bit3: 0 }, { kind: 'warn', name: 'meterError2', rows: [] }],
  ['right', { bit0: 1, bit1: 0, bit2: 1, bit3: 0 }, { kind: 'success', name: 'connectedCorrect', rows: [phase] }],
  ['wrong', { bit0: 1, bit1: 0, bit2: 1, bit3: 1 }, { kind: 'warn', name: 'meterError3', description: undefined }],
])('%s', (_, bits, finding) => {
  const found = findingOf({ ...bits, meterCheckConfigVOS: [phase] });
  if (typeof finding === 'string') expect(found).toBe(finding);
  else expect(found).toMatchObject(finding as object);
});

test('the cloud may name the fault itself', () => {
  const wrong = { bit0: 1, bit1: 0, bit2: 1, bit3: 1 };
  expect(
    findingOf({ ...wrong, meterCheckConfigVOS: [{ ...phase, resultDescri: 'L2 and L3 are mixed up' }] }),
  ).toMatchObject({ name: 'meterError3', description: 'L2 and L3 are mixed up' });
  expect(findingOf({ ...wrong, meterCheckConfigVOS: null })).toMatchObject({ name: 'meterError3', rows: [] });
});
