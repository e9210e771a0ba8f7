import { waitFor } from '@testing-library/react-native';
import { currentRouteName, resetTo } from '@/core/navigation/rootNavigation';
import { getLegacyLogin } from '@/core/session/legacyLogin';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { simpleActions } from '@/core/store/slices/appSlice';
import { caseReducer, simpleActions as legacyActions } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { getMenuList, loginV1 } from '../api/loginApiV1';
import type { LoginResultV1 } from '../api/types';
import { asyncLogin } from './loginActionsV1';
import { earlierAccounts, forgetLoginV1 } from './rememberLoginV1';
import { getStorage } from './storageV1';

jest.mock('../api/loginApiV1', () => ({
  loginV1: jest.fn(),
  getMenuList: jest.fn(),
  getAllIecPath: jest.fn(async () => ({})),
  getMaintainMessage: jest.fn(async () => null),
}));
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.web'));
jest.mock('@/core/navigation/rootNavigation', () => ({
  ...jest.requireActual('@/core/navigation/rootNavigation'),
  currentRouteName: jest.fn(() => '/pages/login'),
  resetTo: jest.fn(),
}));

const stations = { menuId: '302', parentId: null, name: 'Stations', url: '/pages/station', sortNo: '20' };
const result: LoginResultV1 = {
  token: 'new',
  sysUserVO: { id: 2, email: 'ben@example.com', roleType: 3, sysSetChanged: true, passwordChanged: true },
  orgVO: { id: 88 },
  roleMenuList: [stations],
};
const answer = (fields: LoginResultV1 = {}) => jest.mocked(loginV1).mockResolvedValueOnce({ ...result, ...fields });
const logIn = (username: string, isRemember = false) => asyncLogin({ username, password: 'secret', isRemember });

const sites = ['CHINE_STATION', 'INTERNATIONAL_STATION'];

test('a login that no longer holds is remembered nowhere', async () => {
  const other = { account: 'ann@example.com', pwd: 'secret', isRemember: true };
  answer();
  await logIn('ben@example.com', true);
  for (const site of sites) await setRememberedAccounts(site, [{ ...other, account: 'Ben@example.com' }, other]);
  await forgetLoginV1('ben@example.com');
  expect(await getLegacyLogin()).toBeUndefined();
  expect(await Promise.all(sites.map(getRememberedAccounts))).toEqual([[other], [other]]);
});

test('a login that is not to be remembered takes its copy along, and nothing that the current interface remembers itself', async () => {
  const own = { account: 'ann@example.com', pwd: 'secret', isRemember: true };
  const copy = { account: 'ben@example.com', pwd: 'secret', isRemember: true, isTakenOver: true };
  for (const site of sites) await setRememberedAccounts(site, [own, copy]);
  answer();
  await logIn('ben@example.com');
  expect(await Promise.all(sites.map(getRememberedAccounts))).toEqual([[own], [own]]);
});

beforeEach(() => {
  jest.mocked(resetTo).mockClear();
  store.dispatch(simpleActions.setResetToV1(true));
  store.dispatch(caseReducer.updateState({ token: 'old', linkedOrgCode: 'ANN', warnConfig: { pushTo: '1' } }));
});

test('nothing of the user before stays', async () => {
  answer();
  await logIn('ben@example.com');
  expect(store.getState().commonV1).toMatchObject({ token: 'new', linkedOrgCode: '', warnConfig: {} });
  expect(await getStorage('linkedOrgCode')).toBe('');
  expect(resetTo).toHaveBeenLastCalledWith('/pages/tabbar-owner', { screen: '/pages/station' });
});

test('who changes the language while he logs in gets the menu in the new one', async () => {
  jest.mocked(getMenuList).mockResolvedValue([{ ...stations, name: 'Anlagen' }]);
  jest.mocked(loginV1).mockImplementationOnce(async () => {
    store.dispatch(legacyActions.setLocale('de'));
    return result;
  });
  await logIn('ben@example.com');
  await waitFor(() => expect(store.getState().commonV1.menuList[0].name).toBe('Anlagen'));
});

test.each(['login', '/pages/register'])('whoever has gone to another page (%s) is not called back', async (page) => {
  answer();
  jest.mocked(currentRouteName).mockReturnValueOnce('/pages/login').mockReturnValueOnce(page);
  await logIn('ben@example.com');
  expect(store.getState().commonV1.token).toBe('old');
  expect(resetTo).not.toHaveBeenCalled();
});

test.each([
  ['who has to set up the system', { sysSetChanged: false, roleId: '301' }, '/pages/settings/systemSetting'],
  ['who has his first password', { passwordChanged: false }, '/pages/userCenter/passwordChange'],
  ['an installer', { roleType: 2 }, '/pages/tabbar'],
])('%s begins on his own page', async (_, user, page) => {
  answer({ sysUserVO: { ...result.sysUserVO, ...user } });
  await logIn('ben@example.com');
  expect(resetTo).toHaveBeenCalledWith(page, expect.anything());
});

test('the ten latest accounts are offered again, and the login only when it is wished', async () => {
  for (let number = 1; number <= 11; number++) {
    answer();
    await logIn(`user${number}@example.com`, true);
  }
  const accounts = await earlierAccounts();
  expect(accounts).toHaveLength(10);
  expect(accounts[0]).toBe('user11@example.com');
  expect(await getLegacyLogin()).toEqual({ account: 'user11@example.com', pwd: 'secret' });
  answer();
  await logIn('user5@example.com');
  expect(await earlierAccounts()).toEqual(accounts);
  expect(await getLegacyLogin()).toBeUndefined();
});
