import { caseReducer, type MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import type { OrgVO, SysUserVO, WarnConfigV1 } from '../../api/types';
import { commonV1Thunks } from '../../core/commonV1Thunks';
import { getStorage } from '../../core/storageV1';
import { userLeverlAuthMenu } from '../../core/userLeverlAuthMenu';

/** The rights are not stored; the entries that they have added to the menu are. */
const rightsIn = (menu: readonly MenuItemV1[]) =>
  Object.values(userLeverlAuthMenu)
    .filter((granted) => menu.some(({ menuId }) => menuId === granted.menuId))
    .map(({ rights }) => rights)
    .join('');

/** Puts what is stored of a session back into the store; false when that is not enough to go on with. */
export async function restoreSession(token: string): Promise<boolean> {
  const menu = await getStorage<MenuItemV1[]>('menu');
  if (!menu?.length) return false;
  const [userInfo, orgInfo, warnConfig, linkedOrgCode] = await Promise.all([
    getStorage<SysUserVO>('userInfo'),
    getStorage<OrgVO>('orgInfo'),
    getStorage<WarnConfigV1>('warnConfig'),
    getStorage<string>('linkedOrgCode'),
  ]);
  store.dispatch(
    caseReducer.updateState({
      token,
      rights: rightsIn(menu),
      // Without a record nothing is known that its user still has to set.
      userInfo: userInfo ?? { passwordChanged: true },
      orgInfo: orgInfo ?? {},
      warnConfig: warnConfig ?? {},
      linkedOrgCode: linkedOrgCode ?? '',
    }),
  );
  await store.dispatch(commonV1Thunks.dispatchSetMenu(menu));
  // The server may have changed them, and words them in the language that is chosen by now.
  void store.dispatch(commonV1Thunks.dispatchSetMenu());
  void store.dispatch(commonV1Thunks.dispatchSetOrgInfo());
  void store.dispatch(commonV1Thunks.dispatchSetIecPath());
  void store.dispatch(commonV1Thunks.warnMsgSubscribe());
  return true;
}
