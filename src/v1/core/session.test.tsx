import { resetTo } from '@/core/navigation/rootNavigation';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { openHomeV1 } from './session';

jest.mock('@/core/navigation/rootNavigation', () => ({ resetTo: jest.fn() }));

const entry = (url: string, sortNo: string | number) => ({ menuId: url, parentId: null, name: '', url, sortNo });
const menu = [entry('/pages/userCenter', 10), entry('/pages/station', '9')];

test.each([
  ['an owner', 3, menu, undefined, '/pages/tabbar-owner', '/pages/station'],
  ['an owner who is led to a tab', 3, menu, '/pages/userCenter', '/pages/tabbar-owner', '/pages/userCenter'],
  ['an installer', 2, menu, undefined, '/pages/tabbar', '/pages/station'],
  ['whoever has no menu', 3, [], '/pages/station', '/pages/login', undefined],
])('the home of %s', (_, roleType, menuListOrg, tab, home, screen) => {
  store.dispatch(caseReducer.updateState({ userInfo: { roleType }, menuListOrg }));
  openHomeV1(tab);
  expect(resetTo).toHaveBeenLastCalledWith(home, ...(screen ? [{ screen }] : []));
});
