import { settingShortcuts } from './settingShortcuts';

const staff = [
  'org/management',
  'directConnection/login',
  'firmware',
  '/setting/export-record',
  'message/center',
  '/setting/more',
];

test.each([
  ['OWNER', ['directConnection/login', 'owner/station/manage', 'message/center', '/setting/more']],
  ['VISITOR', ['org/management', 'directConnection/login', 'message/center', '/setting/more']],
  ['DEMO', ['org/management', 'directConnection/login', '/setting/export-record']],
  ['ADMIN', staff],
  [undefined, staff],
])('a user of the role %s is led to %j', (role, routes) => {
  expect(settingShortcuts(role).map(({ route }) => route)).toEqual(routes);
});
