import { waitFor } from '@testing-library/react-native';
import { exchange } from '@/api/exchange';
import { quietly } from '@/core/fetch/quietly';
import { currentRouteName, resetTo } from '@/core/navigation/rootNavigation';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { caseReducer, simpleActions } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { getItem, setItem } from '@/platform/keyValueStorage';
import { ask, check } from '@/platform/permissions';
import { commonV1Thunks } from './commonV1Thunks';
import { post } from './httpClientV1';
import { saveUser } from './ownRecords';
import { getStorage, setStorage } from './storageV1';

jest.mock('@/api/exchange', () => ({ exchange: jest.fn() }));
jest.mock('@/core/config/settings', () => ({
  settings: { LEGACY_HOST: 'https://legacy.example', LEGACY_SITE_EU: 'https://eu.legacy.example/api' },
}));
jest.mock('@/core/navigation/rootNavigation', () => ({ resetTo: jest.fn(), currentRouteName: jest.fn() }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ check: jest.fn(), ask: jest.fn() }));
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.web'));

type Answer = { code: string | number; msg?: string; data?: unknown } | string | null;

/** What the server answers, by path; null for no answer at all. */
let answers: Record<string, Answer>;
const ok = (data: unknown): Answer => ({ code: '200', data });
const session = () => store.getState().commonV1;

const menu = [
  { menuId: '304', parentId: null, name: 'Me', url: '/pages/userCenter', sortNo: '40' },
  { menuId: '312', parentId: '304', name: 'About', url: '/pages/about', sortNo: '90' },
];

const logInAgain = () => store.dispatch(commonV1Thunks.dispatchSetToken('second'));
const logInToCurrent = () => StorageUtils.add('token', 'current');

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(currentRouteName).mockReturnValue('/pages/userCenter');
  jest.mocked(exchange).mockImplementation(async (address) => {
    const body = answers[new URL(address).pathname.replace('/api', '')] ?? null;
    return { status: body === null ? 0 : 200, body, message: '' };
  });
  answers = {
    '/sys/login/menu': ok(menu),
    '/sys/sysOrg/get': ok({ id: 88, name: 'Lind' }),
    '/sys/iec/getAllIecPath': ok({ power: 'a.b' }),
    '/sys/login/getMaintenanceInfo': ok({ existMaintenaceNotice: true, maintenanceInfo: 'Tonight', hourGap: 24 }),
  };
  await store.dispatch(commonV1Thunks.logOut());
  store.dispatch(
    caseReducer.updateState({ userInfo: { id: 1, orgId: 88, email: 'o@plant.example' }, rights: '#FW#', menuList: [] }),
  );
  await store.dispatch(commonV1Thunks.dispatchSetToken('first'));
});

test('a change of language reloads what the server words, with the menu entries that a right adds', async () => {
  await store.dispatch(commonV1Thunks.changeLanguage('de'));
  await waitFor(() => {
    const { locale, menuList, orgInfo, allIecPath, announcement } = session();
    expect([locale, orgInfo.name, allIecPath.power, announcement.maintenanceInfo]).toEqual([
      'de',
      'Lind',
      'a.b',
      'Tonight',
    ]);
    expect(menuList[0].children?.map(({ name }) => name)).toEqual(['Firmware-Update', 'About']);
  });
  expect(await getStorage('menu')).toHaveLength(3);
  expect(await getStorage('locale')).toBe('de');

  const [address, { headers, method }] = jest.mocked(exchange).mock.calls[0];
  expect([method, address]).toEqual([
    'POST',
    'https://legacy.example/api/sys/login/menu?channel=3&email=o%40plant.example',
  ]);
  expect(headers).toMatchObject({ Authorization: 'first', 'Accept-Language': 'de-DE,de;q=0.9' });

  // What the store holds can be handed over again.
  await store.dispatch(commonV1Thunks.dispatchSetMenu(session().menuListOrg));
  expect(session().menuList[0].children).toHaveLength(2);
});

test.each([
  ['without a login', () => store.dispatch(commonV1Thunks.logOut())],
  ['after a login to the current interface', logInToCurrent],
])('%s a change of language asks the server nothing', async (_, begin) => {
  await begin();
  await store.dispatch(commonV1Thunks.changeLanguage('en'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(session().locale).toBe('en');
  expect(exchange).not.toHaveBeenCalled();
});

test('what cannot be reloaded keeps its old value', async () => {
  const { dispatchSetOrgInfo, dispatchSetUserInfo, dispatchSetIecPath, dispatchSetMenu, getNotify } = commonV1Thunks;
  await store.dispatch(dispatchSetOrgInfo({ id: 88, name: 'Lind' }));
  const before = session();
  answers = { '/sys/sysOrg/get': { code: '500', msg: 'Busy' } };
  for (const reload of [dispatchSetUserInfo(), dispatchSetOrgInfo()]) await store.dispatch(reload as never);
  await store.dispatch(dispatchSetIecPath());
  await store.dispatch(dispatchSetMenu());
  await store.dispatch(getNotify());
  expect(session()).toEqual(before);
  expect(await getStorage('orgInfo')).toEqual({ id: 88, name: 'Lind' });
});

test('a changed field of the user is saved alone and read again; without an answer the record tells what holds', async () => {
  answers = { '/sys/sysUser/update': ok(null), '/sys/sysUser/get': ok({ id: 1, firstName: 'Nora' }) };
  await saveUser({ firstName: 'Nora' });
  expect(jest.mocked(exchange).mock.calls[0][1].data).toEqual({ id: 1, firstName: 'Nora' });
  expect(session().userInfo.firstName).toBe('Nora');

  answers = { '/sys/sysUser/update': { code: 'ERR_NETWORK' }, '/sys/sysUser/get': ok({ id: 1, firstName: 'Ida' }) };
  await expect(saveUser({ firstName: 'Ida' })).rejects.toThrow();
  await waitFor(() => expect(session().userInfo.firstName).toBe('Ida'));
});

test('an answer that comes after the log-out is dropped', async () => {
  const reload = store.dispatch(commonV1Thunks.dispatchSetOrgInfo());
  await store.dispatch(commonV1Thunks.logOut());
  await reload;
  expect(session().orgInfo).toEqual({});
  expect(await getStorage('orgInfo')).toBeNull();
});

test.each([
  ['orgInfo', commonV1Thunks.dispatchSetOrgInfo],
  ['userInfo', commonV1Thunks.dispatchSetUserInfo as never],
] as const)('an older answer for %s never replaces a newer one', async (record, read) => {
  const name = () => (session()[record] as { name?: string }).name;
  const replies: ((name: string) => void)[] = [];
  jest.mocked(exchange).mockImplementation(
    () =>
      new Promise((resolve) => {
        replies.push((name) => resolve({ status: 200, body: ok({ name }) as object, message: '' }));
      }),
  );
  const reads = [1, 2, 3].map(() => store.dispatch(read()));
  replies[1]('Second');
  await reads[1];
  replies[0]('First');
  await reads[0];
  expect(name()).toBe('Second');

  // What was just saved is newer than what was asked for before.
  await store.dispatch(read({ name: 'Saved' } as object));
  replies[2]('Third');
  await reads[2];
  expect(name()).toBe('Saved');
});

test('alarms pushed to the app need the permission, which is asked for once', async () => {
  const subscribe = (pushTo: string) =>
    store.dispatch(commonV1Thunks.warnMsgSubscribe({ warnConfig: { enableSubscribeWarn: true, pushTo } }));
  await subscribe('2');
  expect(check).not.toHaveBeenCalled();

  jest.mocked(check).mockResolvedValue('denied');
  jest.mocked(ask).mockResolvedValue('denied');
  await subscribe('1,2');
  expect(jest.mocked(ask).mock.calls).toEqual([['notifications']]);
});

test('a log-out leaves the session of the current interface alone', async () => {
  await store.dispatch(commonV1Thunks.logOut());
  expect(await StorageUtils.get('token')).toBeNull();
  await logInToCurrent();
  await store.dispatch(commonV1Thunks.logOut());
  expect(await StorageUtils.get('token')).toBe('current');

  // It may have begun in another tab of the browser.
  await logInAgain();
  await setItem('token', '"current"');
  await store.dispatch(commonV1Thunks.logOut());
  expect([await StorageUtils.get('token'), await getItem('token')]).toEqual([null, '"current"']);
});

describe('the legacy client', () => {
  const request = (options = {}) =>
    post({ url: '/a', ...options }).then(
      (data) => ({ data }),
      (failure) => ({ failure }),
    );
  const refusal = { code: 3010022, msg: 'No' };

  test.each([
    ['tells and rejects', {}, { failure: refusal }, 1],
    ['is silent for a caller that leaves its flag out', { isShowToast: undefined }, { failure: refusal }, 0],
    ['is a reply for one who asks for it', { isExternal: true }, { data: refusal }, 0],
  ])('a refusal %s', async (_, options, outcome, toasts) => {
    answers = { '/a': refusal };
    expect(await request(options)).toEqual(outcome);
    expect(showToast).toHaveBeenCalledTimes(toasts);
  });

  test.each(['<html>Log in to our Wi-Fi</html>', ''])(
    'the reply %j tells nothing: it may all be done',
    async (answer) => {
      answers = { '/a': answer };
      const message = 'No network connection. Please try again.';
      expect(await request()).toEqual({ failure: expect.objectContaining({ message, mayHaveArrived: true }) });
      expect(showToast).toHaveBeenCalledWith(message);
    },
  );

  test.each([
    [{ code: '3010022', msg: 'Log in again' }, 'Log in again', false],
    [{ code: 'ERR_NETWORK' }, 'No network connection. Please try again.', true],
  ])('whoever needs an answer is told that there is none: %j', async (answer, message, mayHaveArrived) => {
    answers = { '/a': answer };
    expect(await request()).toEqual({ data: null });
    expect(await request({ needsAnswer: true })).toEqual({
      failure: expect.objectContaining({ message, mayHaveArrived }),
    });
    expect(jest.mocked(showToast).mock.calls).toEqual([[message], [message]]);
  });

  test('a refusal without a reason is told all the same', async () => {
    answers = { '/a': { code: '500' } };
    expect(await request()).toEqual({ failure: { code: '500' } });
    expect(jest.mocked(showToast).mock.calls).toEqual([['The server has a fault.']]);
  });

  test('without a login the current interface stays in front', async () => {
    store.dispatch(caseReducer.updateState({ token: '' }));
    jest.mocked(currentRouteName).mockReturnValue('owner/overview');
    expect(await request()).toEqual({ failure: new Error('Your session has expired. Please log in again.') });
    expect(resetTo).not.toHaveBeenCalled();
  });

  test.each([
    ['the next login', () => store.dispatch(commonV1Thunks.dispatchSetToken('second'))],
    ['a change of region', async () => store.dispatch(simpleActions.setCurrentSite('CN'))],
  ])('an answer that comes after %s is nobody’s', async (_, change) => {
    jest.mocked(exchange).mockImplementation(async () => {
      await change();
      return { status: 200, body: { code: '200', data: 7 }, message: '' };
    });
    expect(await request({ isInterceptor: false })).toEqual({ failure: expect.any(Error) });
    expect(showToast).not.toHaveBeenCalled();
    store.dispatch(simpleActions.setCurrentSite(''));
  });

  test('what a page asks again by itself fails without a word', async () => {
    answers = { '/a': null };
    let outcome: unknown;
    quietly(() => (outcome = request()));
    expect(await outcome).toEqual({ failure: expect.any(Error) });
    expect(showToast).not.toHaveBeenCalled();
    await request();
    expect(showToast).toHaveBeenCalledTimes(1);
  });

  test('asks the chosen site, and without a login only what needs none', async () => {
    answers = { '/a': ok(7) };
    store.dispatch(caseReducer.updateState({ currentSite: 'EU', token: '' }));
    expect(await request()).toEqual({ failure: expect.any(Error) });
    expect(exchange).not.toHaveBeenCalled();
    expect(resetTo).toHaveBeenCalledWith('/pages/login');

    expect(await request({ isInterceptor: false })).toEqual({ data: 7 });
    expect(jest.mocked(exchange).mock.lastCall![0]).toBe('https://eu.legacy.example/api/a');
    store.dispatch(caseReducer.updateState({ currentSite: '' }));
  });

  test.each([
    ['ends the session', '/pages/userCenter', () => {}, null, 1],
    ['leaves alone who has logged in since', '/pages/userCenter', logInAgain, { rawData: 'second' }, 0],
    ['leaves the token of the current interface alone', '/pages/userCenter', logInToCurrent, 'current', 1],
    ['does not pull a user out of the current interface', 'owner/overview', () => {}, null, 0],
  ])('an expired login %s', async (_, route, meanwhile, tokenAfter, resets) => {
    jest.useFakeTimers();
    answers = { '/a': { code: '3010022', msg: 'Log in again' } };
    expect(await request()).toEqual({ data: null });
    await meanwhile();
    jest.mocked(currentRouteName).mockReturnValue(route);
    await jest.advanceTimersByTimeAsync(1500);
    expect(await StorageUtils.get('token')).toEqual(tokenAfter);
    expect(resetTo).toHaveBeenCalledTimes(resets);
    jest.useRealTimers();
  });

  test('a session ends once: later answers take nobody off the page that he has gone to', async () => {
    jest.useFakeTimers();
    answers = { '/a': { code: '3010022', msg: 'Log in again' } };
    await request();
    await jest.advanceTimersByTimeAsync(1000);
    await request();
    await jest.advanceTimersByTimeAsync(500);
    expect([jest.mocked(resetTo).mock.calls, session().token]).toEqual([[['/pages/login']], '']);
    jest.mocked(currentRouteName).mockReturnValue('/pages/register');
    await jest.advanceTimersByTimeAsync(1500);
    expect(resetTo).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  });
});

test('the legacy storage keeps to itself what the current interface stores under the same keys', async () => {
  await StorageUtils.add('language', { name: 'Deutsch', value: 'de' });
  expect(await getStorage('language')).toBeUndefined();
  expect(await getStorage('never')).toBeNull();

  await setStorage({ key: 'notice', data: [1] }, 1000);
  expect(await getStorage('notice')).toEqual([1]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  expect(await getStorage('notice')).toBe('ExpiredError');
});
