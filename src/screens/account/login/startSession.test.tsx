import { login } from '@/api/userApi';
import { StorageUtils, userAccount } from '@/core/session/sessionGlobals';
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
