import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { navigate } from '@/core/navigation/rootNavigation';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { withChildren } from './dealMenu';
import { openEntry, useEntries } from './menu';

jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));

const item = (menuId: string, parentId: string | null, url: string, sortNo: string) => ({
  menuId,
  parentId,
  name: '',
  url,
  sortNo,
});
const menuListOrg = withChildren([
  item('312', '304', '/pages/about', '90'),
  item('304', null, '/pages/userCenter', '40'),
  item('308', '304', '/pages/settings', '9'),
  item('315', '312', '/pages/about/privacyPolicy', '1'),
]);
const policyAgreeTime = '2025-03-01 09:12:00';
const Stored = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(() => store.dispatch(caseReducer.updateState({ menuListOrg, userInfo: { policyAgreeTime } })));

test.each([
  [{ url: '/pages/userCenter' }, ['308', '312']],
  [{ menuId: '312' }, ['315']],
  [{ menuId: '308' }, []],
  [{ menuId: '999' }, []],
])('the entries under %j', (parent, ids) => {
  const { result } = renderHook(() => useEntries(parent), { wrapper: Stored });
  expect(result.current.map(({ menuId }) => menuId)).toEqual(ids);
});

test.each([
  ['312', undefined, { menuId: '312' }],
  ['308', { isSetting: true }, { isSetting: true }],
  ['315', { showTime: 'hide' }, { showTime: 'show', time: policyAgreeTime }],
])('entry %s is opened with what its page needs', (id, params, given) => {
  const entry = menuListOrg.find(({ menuId }) => menuId === id)!;
  openEntry(entry, params);
  expect(navigate).toHaveBeenLastCalledWith(entry.url, given);
});
