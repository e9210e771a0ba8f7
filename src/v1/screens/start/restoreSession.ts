import { caseReducer, type MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { checkTokenV1 } from '../../api/loginApiV1';
import type { OrgVO, SysUserVO, WarnConfigV1 } from '../../api/types';
import { commonV1Thunks } from '../../core/commonV1Thunks';
import { getStorage } from '../../core/storageV1';

/** Puts the stored session back into the store if the server still knows it. */
export async function restoreSession(): Promise<boolean> {
  const token = await getStorage<string>('token');
  const menu = await getStorage<MenuItemV1[]>('menu');
  if (!token || !menu?.length) return false;
  const isKnown = await checkTokenV1({ token }).then(
    () => true,
    () => false,
  );
  if (!isKnown) return false;
  const [userInfo, orgInfo, warnConfig, linkedOrgCode] = await Promise.all([
    getStorage<SysUserVO>('userInfo'),
    getStorage<OrgVO>('orgInfo'),
    getStorage<WarnConfigV1>('warnConfig'),
    getStorage<string>('linkedOrgCode'),
  ]);
  store.dispatch(
    caseReducer.updateState({
      token,
      userInfo: userInfo ?? {},
      orgInfo: orgInfo ?? {},
      warnConfig: warnConfig ?? {},
      linkedOrgCode: linkedOrgCode ?? '',
    }),
  );
  await store.dispatch(commonV1Thunks.dispatchSetMenu(menu));
  void store.dispatch(commonV1Thunks.dispatchSetIecPath());
  void store.dispatch(commonV1Thunks.warnMsgSubscribe());
  return true;
}
