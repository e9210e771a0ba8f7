import { store } from '@/core/store/store';
import { endSession } from './endSession';
import { StorageUtils, session, TOKEN, userInfo } from './sessionGlobals';

test('nothing of a session is left behind', async () => {
  await StorageUtils.add(TOKEN, 'secret');
  await StorageUtils.add('userDetail', { name: 'Olivia' });
  await StorageUtils.add('permission', { deny: ['account_logoff'] });
  userInfo.tokenVal = 'secret';
  const { signal } = session.end;
  endSession();
  await new Promise(process.nextTick);
  for (const key of [TOKEN, 'userDetail', 'permission']) expect(await StorageUtils.get(key)).toBeNull();
  expect([userInfo.tokenVal, store.getState().app.token]).toEqual(['', '']);
  expect([signal.aborted, session.end.signal.aborted]).toEqual([true, false]);
});
