import type { MeasuringPointV1 } from '../api/device';
import { choiceOf, measureOf, pointGroups, shownPoints } from './historyPoints';

const point = (curveField: string, curveTypeId = '1', curveUnit = 'kW'): MeasuringPointV1 => ({
  ...{ curveField, curveTypeId, curveUnit },
  curveName: `Name of ${curveField}`,
  curveTypeName: `Group ${curveTypeId}`,
});
const day = ['PpvInput', 'Pac', 'Pac_1', 'Pload', 'TotalActivePower'].map((key) => point(key));
const periods = ['epvday', 'ebuyDay', 'esellDay'].map((key) => point(key));

test.each([
  ['a grid inverter', { deviceType: 1 }, [], ['Pac', 'Pac_1'], ['epvday']],
  ['a hybrid inverter', { deviceType: 2, masterOrSlave: null }, [], ['PpvInput', 'Pac_1', 'Pload'], ['epvday']],
  ['a slave', { deviceType: 2, masterOrSlave: 1 }, [], ['PpvInput', 'Pac_1'], ['epvday']],
  ['a meter', { deviceType: 6, installPosition: 2 }, [], ['TotalActivePower'], ['ebuyDay', 'esellDay']],
  ['a device without usual points', { deviceType: 4 }, [], [], []],
  ['points of the day', { deviceType: 1 }, ['Pload'], ['Pload'], ['epvday']],
  ['points of longer periods', { deviceType: 1 }, ['esellDay'], ['Pac', 'Pac_1'], ['esellDay']],
])('drawn for %s', (_, device, chosen, ofDay, ofPeriods) => {
  const keysOf = (points: MeasuringPointV1[]) => points.map(({ curveField }) => curveField);
  expect(keysOf(shownPoints(day, chosen, device, true))).toEqual(ofDay);
  expect(keysOf(shownPoints(periods, chosen, device, false))).toEqual(ofPeriods);
});

test('groups stand in the order of their numbers', () => {
  const points = [point('V1', '10', 'V'), point('P1', '2'), point('V2', '10', 'V')];
  expect(pointGroups(points).map(({ typeName }) => typeName)).toEqual(['Group 2', 'Group 10']);
  expect(choiceOf(points)).toEqual({ 2: ['P1'], 10: ['V1', 'V2'] });
});

test('the bars of a power are energies', () => {
  expect(measureOf(day[1], { deviceType: 1 }, true)).toMatchObject({ name: 'Name of Pac', unit: 'kW' });
  expect(measureOf(day[1], { deviceType: 1 }, false)).toMatchObject({ name: 'Production', unit: 'kWh' });
  expect(measureOf(day[0], { deviceType: 2 }, false)).toMatchObject({ name: 'PV production', unit: 'kWh' });
});
