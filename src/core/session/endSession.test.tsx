import { store } from '@/core/store/store';
import { endSession } from './endSession';
import { StorageUtils, session, TOKEN, userInfo } from './sessionGlobals';

test('nothing of a session is left behind', async () => {
  await StorageUtils.add(TOKEN, 'secret');
  await StorageUtils.add('userDetail', { name: 'Olivia' });
  userInfo.tokenVal = 'secret';
  const { signal } = session.end;
  endSession();
  await new Promise(process.nextTick);
  expect(await Promise.all([TOKEN, 'userDetail'].map((key) => StorageUtils.get(key)))).toEqual([null, null]);
  expect([userInfo.tokenVal, store.getState().app.token]).toEqual(['', '']);
  expect([signal.aborted, session.end.signal.aborted]).toEqual([true, false]);
});
