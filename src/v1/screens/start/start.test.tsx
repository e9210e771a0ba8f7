import { exchange, type Reply } from '@/api/exchange';
import { plainText, textKey } from '@/core/i18n/i18nCore';
import { replacePage, resetTo } from '@/core/navigation/rootNavigation';
import { simpleActions } from '@/core/store/slices/appSlice';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { setStorage } from '../../core/storageV1';
import { start } from './start';

jest.mock('@/api/exchange', () => ({ exchange: jest.fn() }));
jest.mock('@/core/navigation/rootNavigation', () => ({
  ...jest.requireActual('@/core/navigation/rootNavigation'),
  resetTo: jest.fn(),
  replacePage: jest.fn(),
}));
jest.mock('@/platform/network', () => ({
  subscribe: (tell: (state: object) => void) => {
    queueMicrotask(() => tell({ isConnected: true, type: 'wifi' }));
    return () => {};
  },
}));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));

/** What the server answers, by the end of the path; everything else stays silent. */
const serve = (bodies: Record<string, unknown>, status = 200) =>
  jest.mocked(exchange).mockImplementation(async (address, { timeout }): Promise<Reply> => {
    const [, body] = Object.entries(bodies).find(([path]) => new URL(address).pathname.endsWith(path)) ?? [];
    if (body !== undefined) return { status, body, message: '' };
    await new Promise((resolve) => setTimeout(resolve, timeout));
    return { status: 0, body: undefined, message: '' };
  });
/** What the start has reached after 15 seconds. */
async function run(): Promise<void> {
  void start(() => true);
  for (let second = 0; second <= 15; second++) {
    await jest.advanceTimersByTimeAsync(second && 1000);
    // The storage takes its time beside the clock.
    for (let turn = 0; turn < 10; turn++) await new Promise(setImmediate);
  }
}
const ok = (data: unknown) => ({ code: '200', data });
const entry = (menuId: string, name: string, parentId: string | null = null) => ({
  menuId,
  parentId,
  name,
  url: `/pages/${menuId}`,
  sortNo: menuId,
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('a silent server does not hold the start up for long', async () => {
  await setStorage({ key: 'token', data: 'mine' });
  serve({});
  await run();
  expect(resetTo).toHaveBeenCalledWith('/pages/login');
});

test.each([
  ['Back at 18:00', 'Back at 18:00'],
  [{ msg: 'Back soon' }, 'Back soon'],
  [{ until: 18 }, ''],
])('maintenance is told in the words of %j', async (body, msg) => {
  serve({ heartBeat: body }, 210);
  await run();
  expect(jest.mocked(replacePage).mock.calls).toEqual([['/pages/serverError', { msg }]]);
  expect(exchange).toHaveBeenCalledTimes(1);
});

test('a key without texts leaves the server’s others in force', async () => {
  serve({ getLanguageByType: ok({ broken: null, 'owner.greeting': { en: 'Sunny days' } }) });
  await run();
  expect(plainText(textKey('owner.greeting'))).toBe('Sunny days');
});

test('a session that goes on has today’s organisation, and the menu in today’s language with what its rights had added', async () => {
  const firmware = { ...entry('90001', 'Firmware', '304'), url: '/pages/firmware' };
  await setStorage({ key: 'token', data: 'mine' });
  await setStorage({ key: 'menu', data: [entry('302', 'Stations'), entry('304', 'Me'), firmware] });
  await setStorage({ key: 'userInfo', data: { roleType: 3, passwordChanged: true } });
  await setStorage({ key: 'orgInfo', data: { income: '0.25' } });
  store.dispatch(caseReducer.updateState({ token: '', rights: '' }));
  store.dispatch(simpleActions.setLocale('de'));
  serve({
    checkToken: ok(true),
    menu: ok([entry('302', 'Anlagen'), entry('304', 'Profil')]),
    'sysOrg/get': ok({ income: '0.3' }),
  });
  await run();
  const { menuListOrg, locale, orgInfo } = store.getState().commonV1;
  expect([locale, orgInfo]).toEqual(['de', { income: '0.3' }]);
  expect(menuListOrg.map(({ menuId, name }) => [menuId, menuId === '90001' || name])).toEqual([
    ['90001', true],
    ['302', 'Anlagen'],
    ['304', 'Profil'],
  ]);
  expect(resetTo).toHaveBeenCalledWith('/pages/tabbar-owner', { screen: '/pages/302' });
});

test.each([
  [{ roleId: '301', passwordChanged: true }, '/pages/settings/systemSetting', { isNeedRevertPassword: false }],
  [{ roleId: '201' }, '/pages/userCenter/passwordChange', { isShowStep: false, isNewUser: true }],
  [null, '/pages/tabbar', { screen: '/pages/302' }],
])('a session of %j goes on with what is still to be set', async (userInfo, page, params) => {
  await setStorage({ key: 'token', data: 'mine' });
  await setStorage({ key: 'menu', data: [entry('302', 'Stations')] });
  await setStorage({ key: 'userInfo', data: userInfo });
  serve({ checkToken: ok(true) });
  await run();
  expect(resetTo).toHaveBeenCalledWith(page, params);
});
