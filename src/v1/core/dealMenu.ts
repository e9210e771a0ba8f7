import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';

/** For sorting: the numbers may come as texts. */
export const bySortNo = (a: MenuItemV1, b: MenuItemV1) => Number(a.sortNo) - Number(b.sortNo);

/** The same list with each entry's children, which are entries of it too; null where there are none. */
export function withChildren(list: readonly MenuItemV1[]): MenuItemV1[] {
  // Copies, because the store freezes what it holds.
  const items = list.map((item) => ({ ...item, parentId: item.parentId ?? null }));
  for (const item of items) {
    const children = items.filter(({ parentId }) => parentId === item.menuId).sort(bySortNo);
    item.children = children.length > 0 ? children : null;
  }
  return items;
}

/** The menu as a tree, from the server's flat list. */
export const dealMenu = (list: readonly MenuItemV1[]): MenuItemV1[] =>
  withChildren(list)
    .filter(({ parentId }) => parentId === null)
    .sort(bySortNo);
