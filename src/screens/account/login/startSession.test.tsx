import { login } from '@/api/userApi';
import { StorageUtils, session, userAccount } from '@/core/session/sessionGlobals';
import { startSession } from './startSession';

jest.mock('@/api/userApi', () => ({ login: jest.fn(async () => ['token', 'DISTRIBUTOR']) }));

test.each([
  ['Ann@example.com', ['Lake Cottage']],
  ['bob@example.com', null],
])('after ann, %s is offered the stations that she searched for: %j', async (account, offered) => {
  await StorageUtils.add(userAccount, 'ann@example.com');
  await StorageUtils.add('historyStationNames', ['Lake Cottage']);
  await startSession(account, 'Sunny-day1');
  expect(login).toHaveBeenCalled();
  expect(await StorageUtils.get('historyStationNames')).toEqual(offered);
});

test('what an earlier user has left under way ends, also when he did not log out', async () => {
  const { signal } = session.end;
  await startSession('bob@example.com', 'Sunny-day1');
  expect([signal.aborted, session.end.signal.aborted]).toEqual([true, false]);
});
