import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { isTabOffered } from './isTabOffered';

const menuOf = (url: string): MenuItemV1[] => [{ menuId: '1', parentId: null, name: '', url, sortNo: 1 }];

test.each([
  ['the home shows what the menu lists', '/pages/warn', '/pages/tabbar', '201', true],
  ['and nothing else', '/pages/userCenter', '/pages/tabbar', '201', false],
  ['other bars show all', '/pages/userCenter', '/pages/tabbar-owner', '201', true],
  ['installers see device alarms', '/pages/station/deviceDetails/warn', '/pages/station/deviceDetails', '201', true],
  ['owners do not', '/pages/station/deviceDetails/warn', '/pages/station/deviceDetails', '301', false],
])('%s', (_, tab, barName, roleId, expected) => {
  expect(isTabOffered(tab, barName, { userInfo: { roleId }, menuListOrg: menuOf('/pages/warn') })).toBe(expected);
});
