import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { useLogin } from './login/useLogin';
import { rememberLogin, renewRememberedPassword } from './rememberLogin';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.web'));

const site = 'INTERNATIONAL_STATION';
const logIn = (account: string, pwd = `of ${account}`, isRemember = true) =>
  rememberLogin(site, { account, pwd, isRemember });
const remembered = async () => (await getRememberedAccounts(site)).map(({ account, pwd }) => `${account}: ${pwd}`);

test('keeps the nine latest logins, each once, and passwords only for those who want it', async () => {
  for (const account of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j']) await logIn(account);
  expect(await remembered()).toEqual(
    ['j', 'i', 'h', 'g', 'f', 'e', 'd', 'c', 'b'].map((name) => `${name}: of ${name}`),
  );

  await logIn('h', 'new');
  await logIn('J');
  await logIn('g', 'secret', false);
  expect((await remembered()).slice(0, 4)).toEqual(['g: ', 'J: of J', 'h: new', 'j: of j']);
  expect(JSON.stringify(await StorageUtils.getAll())).not.toMatch(/of [a-j]|new|secret/i);

  for (const account of ['g', 'h']) await renewRememberedPassword(site, account, 'changed');
  expect((await remembered()).slice(0, 3)).toEqual(['g: ', 'J: of J', 'h: changed']);
  await renewRememberedPassword(site, 'J', 'changed');
  expect((await remembered()).slice(1, 4)).toEqual(['J: changed', 'h: changed', 'j: changed']);
});

test('a remembered login that comes late leaves what has been typed', async () => {
  await logIn('late@example.com');
  store.dispatch({ type: 'app/updateState', payload: { defaultSite: { code: site } } });
  const { result } = renderHook(useLogin, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  act(() => result.current.change('account', 'typed@example.com'));
  await waitFor(() => expect(result.current.accounts[0]?.account).toBe('late@example.com'));
  expect(result.current).toMatchObject({ account: 'typed@example.com', password: '' });
});
