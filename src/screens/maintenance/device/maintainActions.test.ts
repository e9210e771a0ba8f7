import { maintainActions, refusalOf, whenReached } from './maintainActions';

const allowed = (status: Parameters<typeof refusalOf>[0]) =>
  maintainActions
    .filter((action) => !refusalOf(status, action))
    .map(({ title }) => title)
    .join(' ');

test.each([
  [0, 'powerOn restart'],
  [1, 'powerOn restart'],
  [2, 'powerOff restart'],
  ['2', 'powerOff restart'],
  [3, 'restart'],
  [4, ''],
  [5, 'powerOn powerOff restart'],
  [-1, ''],
  [undefined, ''],
])('in work status %s a device can do: %s', (workStatus, expected) => {
  expect(allowed({ mantainStatus: false, workStatus })).toBe(expected);
});

test('a device that is being upgraded, or of which nothing is known, is left alone', () => {
  expect(allowed({ mantainStatus: true, workStatus: 5 })).toBe('');
  expect(refusalOf({ mantainStatus: 1, workStatus: 2 }, whenReached)).toBe('restart.action.err.tips');
  expect(refusalOf(null, whenReached)).toBe('deviceMaintainOffLine');
});
