import apiRequest from '@/api/httpClient';
import { openSession } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { enterHome } from './enterHome';

jest.mock('@/api/httpClient', () => ({ __esModule: true, default: jest.fn() }));
jest.mock('@/core/navigation/rootNavigation', () => ({ openSession: jest.fn() }));

test('the home opens without a slow list of rights, which counts as soon as it comes', async () => {
  jest.useFakeTimers();
  const rights = { deny: ['account_logoff'], readOnly: [] };
  let tell = (_rights: object) => {};
  const answers: Record<string, unknown> = {
    '/app/user/userdetail': { userType: 'OWNER' },
    '/app/user/getPermission': new Promise((resolve) => {
      tell = resolve;
    }),
  };
  jest.mocked(apiRequest).mockImplementation(async ({ url }) => answers[url] ?? []);
  void enterHome();
  await jest.advanceTimersByTimeAsync(9_000);
  expect(openSession).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(openSession).toHaveBeenCalledWith('owner', expect.anything());

  // By then nobody has to hear of a lost answer that the home did without.
  const told = jest.mocked(apiRequest).mock.calls.filter(([{ tellsLoss }]) => !tellsLoss);
  expect(told.map(([{ url }]) => url)).toEqual(['/app/user/userdetail']);

  tell(rights);
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().user.permissions).toEqual(rights);
});
