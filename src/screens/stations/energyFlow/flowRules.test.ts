import type { SingleStationData } from '@/api/stationApi';
import { type DiagramSize, diagramSize, type FlowDirections, flowDirections, isCharging } from './flowRules';

const names = ['pvPower', 'meterPower', 'batteryPower', 'totalThirdPowerGeneration', 'totalLoadPower'] as const;

/** A record in which each figure has its text; null stands for a node that the station lacks. */
function record(figures: Partial<Record<(typeof names)[number], number | null>>, others: object = {}) {
  const entries = names.flatMap((name) => {
    const value = figures[name] ?? null;
    return [
      [name, value],
      [`${name}Str`, value === null ? null : String(value)],
    ];
  });
  return { status: 'ONLINE', ...Object.fromEntries(entries), ...others } as SingleStationData;
}

const { batteryPowerStr: _, ...withoutBatteryText } = record({ pvPower: 1 });

it.each<[string, DiagramSize, SingleStationData]>([
  ['neither battery nor other producers', 3, record({ pvPower: 5, totalLoadPower: 1 })],
  ['a battery', 4, record({ pvPower: 5, batteryPower: 0 })],
  ['other producers, no battery', 5, record({ pvPower: 5, totalThirdPowerGeneration: 2 })],
  ['an absent text counts as a node', 4, withoutBatteryText as SingleStationData],
  ['no text at all', 4, record({})],
  ['empty texts', 4, record({}, { pvPowerStr: '', meterPowerStr: '' })],
])('diagram: %s', (_, size, data) => {
  expect(diagramSize(data)).toBe(size);
});

const rest: FlowDirections = { pv: 'stop', meter: 'stop', batter: 'stop', third: 'stop', load: 'stop' };
const all = { pvPower: 5, meterPower: 2, batteryPower: 1, totalThirdPowerGeneration: 1, totalLoadPower: 3 };

it.each<[string, DiagramSize, SingleStationData, Partial<FlowDirections>]>([
  ['day', 5, record(all), { pv: 'toCenter', meter: 'toSide', batter: 'toCenter', third: 'toCenter', load: 'toSide' }],
  [
    'import, charging, load that gives back',
    4,
    record({ meterPower: -1.2, batteryPower: -2, totalLoadPower: -0.1 }),
    { meter: 'toCenter', batter: 'toSide', load: 'toCenter' },
  ],
  ['panels never take', 4, record({ pvPower: -0.1 }), {}],
  ['zeros', 4, record({ pvPower: 0, meterPower: 0, batteryPower: 0, totalLoadPower: 0 }), {}],
  ['offline', 4, record(all, { status: 'OFFLINE' }), {}],
  ['nothing known', 4, record({}), {}],
  ['text without its number', 4, record({}, { batteryPowerStr: '1', totalLoadPowerStr: '1' }), {}],
  ['number without its text', 4, record({}, { pvPower: 2.5 }), {}],
  ['number without its text, other producers', 5, record({}, { pvPower: 2.5 }), { pv: 'toCenter' }],
  ['only panels, small diagram', 3, record({ pvPower: 2.5 }), { pv: 'toCenter', meter: 'toSide' }],
  ['only panels, middle diagram', 4, record({ pvPower: 2.5 }), { pv: 'toCenter' }],
  ['panels and load', 3, record({ pvPower: 2.5, totalLoadPower: 1 }), { pv: 'toCenter', load: 'toSide' }],
])('directions: %s', (_, size, data, moving) => {
  expect(flowDirections(data, size)).toEqual({ ...rest, ...moving });
});

it.each([
  [-0.8, 60, true],
  [-0.8, null, true],
  [-0.8, 100, false],
  [0.8, 60, false],
  [null, 60, false],
])('charging at %p with %p percent: %p', (power, soc, expected) => {
  expect(isCharging(power, soc)).toBe(expected);
});
