jest.mock('../fetchAfterStart', () => ({ fetchAfterStart: jest.fn() }));
jest.mock('@/screens/account/login/Login', () => ({}));

test.each([
  ['is gone on the first start of an installation', {}, null],
  ['lasts from one start to the next', { language: { name: 'English', value: 'en' } }, 'kept'],
])('a session in the secure store %s', async (_, stored, token) => {
  jest.resetModules();
  const { StorageUtils } = require('@/core/session/StorageUtils') as typeof import('@/core/session/StorageUtils');
  await StorageUtils.clearAll();
  for (const [key, value] of Object.entries({ ...stored, token: 'kept' })) await StorageUtils.add(key, value);
  await (require('./prepared') as typeof import('./prepared')).prepared;
  expect(await StorageUtils.get('token')).toBe(token);
});

test('what the server refuses stays refused until it is asked again; what is damaged counts as not stored', async () => {
  jest.resetModules();
  const { StorageUtils } = require('@/core/session/StorageUtils') as typeof import('@/core/session/StorageUtils');
  const permissions = { deny: ['account_logoff'] };
  await StorageUtils.add('permission', permissions);
  for (const key of ['userDetail', 'country']) await StorageUtils.add(key, '[{"value":');
  await (require('./prepared') as typeof import('./prepared')).prepared;
  const { store } = require('@/core/store/store') as typeof import('@/core/store/store');
  const { user, app, common } = store.getState();
  expect([user.permissions, app.appUserInfo, common.countryList]).toEqual([permissions, {}, []]);
});
