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
  ['no directions', 1, { inputNode: node(2), meterNode: node(0) }, { pvNode: 'stop', meterNode: 'stop' }],
  ['nothing known', 1, null, { pvNode: 'stop', meterNode: 'stop' }],
])('the diagram of %s', (_, runType, nodes, expected) => {
  expect(drawn(runType, nodes)).toEqual(expected);
});

it('rests while the station is offline, also when the server does not tell its state', () => {
  expect(drawn(1, day, 3)).toEqual({ pvNode: 'stop', meterNode: 'stop' });
  expect(flowDataOf({ stationRunType: 1, dataNodeMap: day }).stationStatus).toBe('OFFLINE');
});

it('shows the charge of one battery, or of several of one make', () => {
  const charge = (stationRunType: number, allIsKordametBattery?: boolean) =>
    flowDataOf({ stationRunType, allIsKordametBattery, dataNodeMap: day }).soc;
  expect([charge(0, false), charge(3, false), charge(3, true), charge(4)]).toEqual([80, null, 80, 80]);
});
