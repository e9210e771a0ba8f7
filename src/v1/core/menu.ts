import type { RouteName } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { store, useStore } from '@/core/store/store';

const PRIVACY_POLICY = '315';

/** Opens the page of an entry. One that lists entries of its own is told whose. */
export function openEntry({ menuId, url, children }: MenuItemV1, params?: object): void {
  const { policyAgreeTime } = store.getState().commonV1.userInfo;
  const given: object = {
    ...(children?.length && { menuId }),
    ...params,
    ...(menuId === PRIVACY_POLICY && { showTime: 'show', time: policyAgreeTime }),
  };
  navigate(url as RouteName, given);
}

/** What the server's menu lists under an entry, which is known by its id or, at the top, by its page. */
export function useEntries(parent: { menuId: string } | { url: string }): readonly MenuItemV1[] {
  const entry = useStore(({ commonV1 }) =>
    commonV1.menuListOrg.find((item) =>
      'menuId' in parent ? item.menuId === parent.menuId : item.parentId === null && item.url === parent.url,
    ),
  );
  return entry?.children ?? [];
}
