import { lockedStationFields, stationActions } from './stationRights';

const installer = { roleType: 2, roleId: '201', distributorCode: 'EX01' };
const owner = { roleType: 3, roleId: '301', id: '7' };
const demo = { roleType: 4, roleId: '401' };

test.each([
  ['a platform manager', { roleType: 1, roleId: '101' }, {}, 'edit delete'],
  ['a platform operator', { roleType: 1, roleId: '102' }, {}, 'edit'],
  ['a visitor', { roleType: 2, roleId: '203' }, {}, ''],
  ['an installer, of his own station', installer, { creatorCode: 'EX01' }, 'edit delete'],
  ['an installer, of another one', installer, { creatorCode: 'EX02' }, 'edit unbind'],
  ['an owner, of his own station', owner, { creatorId: 7 }, 'edit delete'],
  ['an owner, of another one', owner, {}, 'edit unbind'],
  ['whom a station is shared with', owner, { creatorId: 7, share: true }, ''],
  ['the demo user', demo, {}, 'edit'],
])('%s', (_, user, station, actions) => {
  expect(stationActions(user, station).join(' ')).toBe(actions);
});

test.each([
  [installer, { creatorCode: 'EX01' }, []],
  [installer, {}, ['email']],
  [owner, { creatorCode: 'EX01' }, ['distributorCode']],
  [owner, {}, []],
  [demo, {}, ['distributorCode', 'email']],
])('%p of %p cannot change %p', (user, station, fields) => {
  expect(lockedStationFields(user, station)).toEqual(fields);
});
