import apiRequest from '@/api/httpClient';
import { getUserInfo } from '@/api/userApi';
import type { UserDetail } from '@/core/store/types';
import { wizardParams } from './openHome';

jest.mock('@/api/httpClient', () => ({ __esModule: true, default: jest.fn() }));

test.each<[UserDetail, boolean, object | null]>([
  [{ userType: 'OWNER', systemSettings: false, password: false }, true, { step: 1, isOwner: false }],
  [{ userType: 'OWNER', systemSettings: true, password: false }, true, { step: 2, isOwner: false }],
  [{ userType: 'OWNER', systemSettings: false, password: true }, true, { step: 1, isOwner: true }],
  [{ userType: 'OWNER', systemSettings: true, password: true }, true, null],
  [{ userType: 'OWNER' }, true, null],
  [{}, false, null],
])('%j as a user, and the first steps that are left', async (reply, isUser, wizard) => {
  jest.mocked(apiRequest).mockResolvedValue(reply);
  expect(await getUserInfo()).toEqual(isUser ? reply : undefined);
  expect(wizardParams(reply)).toEqual(wizard);
});

test('a record of the user that comes late never replaces a newer one', async () => {
  const replies: ((user: UserDetail) => void)[] = [];
  jest.mocked(apiRequest).mockImplementation(() => new Promise((resolve) => replies.push(resolve as never)));
  const [first, second] = [getUserInfo(), getUserInfo()];
  const [before, after] = ['Olivia', 'Liv'].map((name) => ({ userType: 'OWNER', name }));
  replies[1](after);
  expect(await second).toEqual(after);
  replies[0](before);
  expect(await first).toEqual(after);
});
