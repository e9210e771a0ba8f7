import type { RelayBody } from './relayBody';
import { isWholeSlot, planRegisters, type ToUSlot, timePlanOf } from './timePlan';
import { converteWorkMode, isWholeMode, type WorkMode, workModeOf, workModeRegisters } from './workModeParams';

jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {} }) }));

const modes: [name: string, mode: WorkMode, registers: RelayBody][] = [
  [
    'charging',
    {
      toUWorkMode: 1026,
      toUUpPower: '3.500',
      toUPowerChargeLimit: '20.0',
      toUChargingEndSoc: '90.0',
      toUPVForbidden: 1,
    },
    { 53076: '0402', 53077: '00000DAC', 53079: '00C8', 53080: '0384', 53081: '0001' },
  ],
  ['power from the grid', { toUWorkMode: 1025, toUUpPower: '-0.500' }, { 53076: '0401', 53077: 'FFFFFE0C' }],
  [
    'discharging',
    { toUWorkMode: 1030, toUUpPower: '2.010', toUOutputTargetPower: '5.5', toUDischargeEndSoc: '20.0' },
    { 53076: '0406', 53077: '000007DA', 53079: '0037', 53080: '00C8' },
  ],
];

test.each(modes)('a mode and its registers: %s', (_name, mode, registers) => {
  expect(workModeRegisters(mode)).toEqual(registers);
  expect(workModeOf(registers)).toEqual(mode);
  expect(isWholeMode(mode)).toBe(true);
});

test('a mode takes only its own parameters, as they are typed', () => {
  const typed: WorkMode = { toUWorkMode: 1026, toUUpPower: '2,01', toUOutputTargetPower: '5', toUChargingEndSoc: '' };
  expect(workModeRegisters(typed)).toEqual({ 53076: '0402', 53077: '000007DA', 53081: '0000' });
  expect(isWholeMode(typed)).toBe(false);
  expect(isWholeMode({ ...typed, toUPowerChargeLimit: '0', toUChargingEndSoc: '90' })).toBe(true);
  expect(() => workModeRegisters({ toUWorkMode: 1025, toUUpPower: 'much' })).toThrow(RangeError);
  expect([converteWorkMode('1026'), converteWorkMode(1031)]).toEqual([
    { text: 'toU.batteryCharging', color: '#FF7B7B' },
    { text: '--' },
  ]);
});

/** A group as the cloud keeps it; what is not named holds nothing. */
const group = (plan: number, number: number, registers: RelayBody = {}): RelayBody => ({
  53071: `000${plan}`,
  53072: number.toString(16).toUpperCase().padStart(4, '0'),
  53073: '0000',
  53074: '0000',
  53075: '0000',
  53076: '0000',
  53077: '00000000',
  53079: '0000',
  53080: '0000',
  53081: '0000',
  53082: '0000',
  53083: '0000',
  53084: '0000',
  ...registers,
});
const feedIn = { 53073: '0001', 53074: '0800', 53075: '0A00', 53076: '0405', 53077: '00000BB8' };
const evening = { ...feedIn, 53074: '1600', 53075: '173B' };
const morning: ToUSlot = { id: 0, timeRange: '08:00-10:00', toUWorkMode: 1029, toUUpPower: '3.000' };

test('a first plan is written over whatever the device holds', () => {
  const plan = timePlanOf({ params: [], interval: 45 });
  expect(plan).toEqual({ slots: [], interval: 30, groupCount: 24 });
  const empty = (from: number, plan: number) =>
    Array.from({ length: 24 - from }, (_, number) => group(plan, number + from));
  expect(planRegisters([{ ...morning, id: 1, toUUpPower: '3' }], plan.groupCount)).toEqual([
    group(1, 0, feedIn),
    ...empty(1, 1),
    group(2, 0, feedIn),
    ...empty(1, 2),
  ]);
});

test('what is in force and no longer wanted is written as empty', () => {
  const params = [group(1, 0, evening), group(1, 1), group(1, 2, feedIn), group(2, 0, evening), group(2, 4, feedIn)];
  const plan = timePlanOf({ params, interval: '15' });
  expect(plan).toEqual({
    slots: [
      { ...morning, id: 1 },
      { ...morning, id: 0, timeRange: '22:00-23:59' },
    ],
    interval: 15,
    groupCount: 5,
  });
  expect(planRegisters(plan.slots.slice(1), plan.groupCount)).toEqual(
    [1, 2].flatMap((plan) => [group(plan, 0, evening), ...[1, 2, 3, 4].map((number) => group(plan, number))]),
  );
});

test('a slot with an unknown mode is written as it was read, one without an end not at all', () => {
  const unknown = { ...feedIn, 53076: '0409', 53079: 'ABCD', 53084: '0007' };
  const { 53075: _end, ...endless } = group(1, 1, evening);
  const { slots } = timePlanOf({ params: [group(1, 0, unknown), endless], interval: 30 });
  expect(slots.map(({ timeRange }) => timeRange)).toEqual(['--', '08:00-10:00']);
  expect(planRegisters(slots.slice(1), 1)).toEqual([group(1, 0, unknown), group(2, 0, unknown)]);
  expect(() => planRegisters(slots, 2)).toThrow(RangeError);
});

test.each<[string, RelayBody, boolean]>([
  ['with all of its mode', feedIn, true],
  ['that charges without a limit', { ...feedIn, 53076: '0402', 53080: '0384' }, false],
  ['that charges without its switch', { ...feedIn, 53076: '0402', 53079: '00C8', 53080: '0384' }, true],
  ['with an unknown mode', { ...feedIn, 53076: '0409', 53079: '00C8', 53080: '0384', 53081: '0000' }, true],
  ['with an unknown mode, told in part', { ...feedIn, 53076: '0409' }, false],
])('a slot %s can be written: %o %s', (_name, registers, isWhole) => {
  const told = { 53071: '0001', 53072: '0000', ...registers };
  expect(timePlanOf({ params: [told], interval: 30 }).slots.map(isWholeSlot)).toEqual([isWhole]);
});
