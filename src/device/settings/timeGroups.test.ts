import { periodsMeet } from '../capabilities/timeOverlap';
import { enableWord, groupFields, groupsOf, renewedSwitches, type TimeGroupLayout } from './timeGroups';

const layout: TimeGroupLayout<'chargeType'> = {
  count: 2,
  enable: 'cycleEnableFlag',
  start: 'startTime',
  end: 'endTime',
  others: ['chargeType'],
  collide: periodsMeet,
};

// A slip does not compile.
// @ts-expect-error no registers of this name are counted
export const slip: TimeGroupLayout<never> = { ...layout, others: [], start: 'startTimes' };

test('groups as a device holds them', () => {
  const values = {
    cycleEnableFlag: 2,
    startTime1: 2078,
    endTime1: 65535,
    chargeType1: 1,
    startTime2: 0,
    endTime2: 2560,
  };
  const groups = groupsOf(layout, values);
  expect(groups).toEqual([
    { number: 1, isOn: false, wasOn: false, startTime: '08:30', endTime: '--:--', others: { chargeType: 1 } },
    { number: 2, isOn: true, wasOn: true, startTime: '00:00', endTime: '10:00', others: { chargeType: undefined } },
  ]);
  expect(enableWord(groups)).toBe(2);
  expect(groupFields(layout)).toHaveLength(7);
  expect(groupsOf(layout, { cycleEnableFlag: null })).toEqual([]);
  expect(groupsOf({ ...layout, isOffUntold: true }, {}).map(({ isOn }) => isOn)).toEqual([false, false]);
});

test.each([
  ['10:00', '12:00', 'directConnection.chargeManager.daySelectError'],
  ['10:01', '12:00', 3],
])('a group that is saved as %s - %s meets one that has come on meanwhile', (startTime, endTime, expected) => {
  const { valueFor } = renewedSwitches(layout, [{ number: 1, isOn: true, startTime, endTime }]);
  expect(valueFor({ cycleEnableFlag: 2, startTime2: 8 * 256, endTime2: 10 * 256 })).toBe(expected);
  expect(valueFor({})).toBeNaN();
});
