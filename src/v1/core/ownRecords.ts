import { store } from '@/core/store/store';
import type { SysUserVO } from '../api/types';
import { updateUserInfo } from '../api/userApiV1';
import { commonV1Thunks } from './commonV1Thunks';

/** Changes fields of the user's own record and reads it again. A refusal rejects and shows nothing. */
export async function saveUser(fields: SysUserVO): Promise<void> {
  await updateUserInfo({ ...fields, id: store.getState().commonV1.userInfo.id });
  await store.dispatch(commonV1Thunks.dispatchSetUserInfo());
}
