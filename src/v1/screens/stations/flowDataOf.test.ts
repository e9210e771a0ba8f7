import type { FlowNodeValue } from '@/components/energyFlow/FlowData';
import { directionOf } from '@/components/energyFlow/flowLayouts';
import type { PowerFlowV1 } from '@/v1/api/station';
import { flowDataOf } from './flowDataOf';

const node = (flowDirection: number, more = {}) => ({
  currentData: '1.20',
  currentDataUnit: 'kW',
  flowDirection,
  working: true,
  ...more,
});

const day: PowerFlowV1 = {
  inputNode: node(1),
  batteryNode: node(2, { otherData: 80 }),
  meterNode: node(2),
  loadNode: node(2),
};

const drawn = (stationRunType: number | undefined, dataNodeMap: PowerFlowV1 | null, stationRunStatus = 1) => {
  const data = flowDataOf({ stationRunType, stationRunStatus, dataNodeMap });
  return Object.fromEntries(data.showNodeArr.map((name) => [name, directionOf(data, name)]));
};

const producing = { pvNode: 'toCenter', meterNode: 'toSide' };
const house = { ...producing, loadNode: 'toSide' };
const storage = { ...house, batteryNode: 'toSide' };

it.each([
  ['one storage inverter', 0, day, storage],
  ['a grid inverter', 1, day, producing],
  ['an export limit', 2, day, house],
  ['storage in parallel', 3, day, storage],
  ['master and slaves', 4, day, storage],
  ['an unknown kind', 7, day, {}],
  ['no kind', undefined, day, {}],
  [
    'import and discharge',
    0,
    { ...day, batteryNode: node(1), meterNode: node(1) },
    { ...storage, meterNode: 'toCenter', batteryNode: 'toCenter' },
  ],
  ['another producer', 0, { ...day, thirdNode: node(0) }, { ...storage, thirdNode: 'toCenter' }],
  ['another producer of which nothing is known', 0, { ...day, thirdNode: null }, { ...storage, thirdNode: 'stop' }],
  [
    'a meter that has stopped',
    0,
    { ...day, meterNode: node(2, { working: false }) },
    { ...storage, meterNode: 'stop' },
  ],
  ['a meter that has stopped, without storage', 2, { ...day, meterNode: node(2, { working: false }) }, house],
  ['a load that gives', 2, { ...day, loadNode: node(1) }, { ...house, loadNode: 'toCenter' }],
  ['no directions', 1, { inputNode: node(2), meterNode: node(0) }, { pvNode: 'stop', meterNode: 'stop' }],
  ['nothing known', 1, null, { pvNode: 'stop', meterNode: 'stop' }],
])('the diagram of %s', (_, runType, nodes, expected) => {
  expect(drawn(runType, nodes)).toEqual(expected);
});

/** The nodes with their colour, and with their power. */
const shown = (stationRunType: number, stationRunStatus: number | undefined, dataNodeMap: PowerFlowV1) => {
  const data = flowDataOf({ stationRunType, stationRunStatus, dataNodeMap });
  const namesWhere = (holds: (node: FlowNodeValue) => boolean) =>
    data.showNodeArr.filter((name) => holds(data[name]!)).map((name) => name.replace('Node', ''));
  return [namesWhere(({ isOff }) => !isOff).join(' '), namesWhere(({ viewData }) => viewData !== null).join(' ')];
};

const idle = { ...day, meterNode: node(2, { working: false }), inputNode: node(0, { working: false, currentData: 0 }) };
const five = { ...day, thirdNode: node(0, { working: false }) };

it.each([
  ['storage', 0, 1, day, 'pv meter load battery', 'pv meter load battery'],
  ['storage with a fault', 0, 2, day, 'pv load battery', 'pv meter load battery'],
  ['storage offline', 0, 3, day, 'battery', 'pv meter load battery'],
  ['storage whose meter rests', 3, 1, idle, 'pv load battery', 'pv load battery'],
  ['storage whose other producer rests', 4, 1, five, 'pv meter load battery', 'pv meter load battery third'],
  ['grid', 1, 1, day, 'pv meter', 'pv meter'],
  ['grid with a fault', 1, 2, day, 'pv', 'pv meter'],
  ['grid at night', 1, 1, idle, '', 'pv meter'],
  ['grid offline', 1, 3, day, '', 'meter'],
  ['grid without a state', 1, undefined, day, '', 'meter'],
  ['export limit', 2, 1, day, 'pv meter load', 'pv meter load'],
  ['export limit at night', 2, 1, idle, 'load', 'pv meter load'],
  ['export limit offline', 2, 3, day, 'pv', 'pv meter load'],
] as const)('%s: what has its colour, and what tells its power', (_, runType, status, nodes, lit, told) => {
  expect(shown(runType, status, nodes)).toEqual([lit, told]);
});

it('shows the inverter grey while the station is offline, also when the server does not tell its state', () => {
  const isOff = [1, 2, 3, undefined].map((stationRunStatus) => flowDataOf({ stationRunStatus }).isInverterOff);
  expect(isOff).toEqual([false, false, true, true]);
});

it('tells a power as it came', () => {
  const told = (currentData?: string | number | null) =>
    flowDataOf({ stationRunType: 0, dataNodeMap: { loadNode: { currentData } } }).loadNode?.viewData;
  expect([told(0), told('0.00'), told(1.2), told(''), told(null), told()]).toEqual([
    '0',
    '0.00',
    '1.2',
    '--',
    '--',
    '--',
  ]);
});

it('shows the charge of one battery, or of several of one make', () => {
  const charge = (stationRunType: number, allIsKordametBattery?: boolean) =>
    flowDataOf({ stationRunType, allIsKordametBattery, dataNodeMap: day }).soc;
  expect([charge(0, false), charge(3, false), charge(3, true), charge(4)]).toEqual([80, null, 80, 80]);
  const untold = { ...day, batteryNode: { ...day.batteryNode, otherData: '' } };
  expect(flowDataOf({ stationRunType: 0, dataNodeMap: untold }).soc).toBeNull();
});
