import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { dealMenu } from './dealMenu';

const item = (menuId: string, parentId: string | null | undefined, sortNo: string | number) =>
  Object.freeze({ menuId, parentId, sortNo, name: '', url: '' }) as MenuItemV1;

const names = (items: MenuItemV1[] | null | undefined): unknown =>
  items?.map(({ menuId, children }) => (children ? [menuId, names(children)] : menuId));

test('a flat menu becomes a tree, ordered by number at every depth', () => {
  const flat = [
    item('me', null, '10'),
    item('about', 'me', '90'),
    item('home', undefined, 9),
    item('firmware', 'me', 81),
    item('policy', 'about', '1'),
    item('lost', 'nowhere', '1'),
    item('news', 'me', '90'),
  ];
  expect(names(dealMenu(flat))).toEqual(['home', ['me', ['firmware', ['about', ['policy']], 'news']]]);
  expect(dealMenu(flat)[0].children).toBeNull();
});
