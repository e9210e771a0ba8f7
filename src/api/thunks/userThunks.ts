import { StorageUtils } from '@/core/session/StorageUtils';
import { simpleActions } from '@/core/store/slices/appSlice';
import { updatePermissions } from '@/core/store/slices/userSlice';
import type { AppDispatch } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { getPermission } from '../permissionApi';
import { getUserInfo } from '../userApi';

const log = createLog('userThunks');

/** Rejects when the request fails; the permissions then stay as they were. */
export const getUserPermission = () => async (dispatch: AppDispatch) => {
  const permissions = await getPermission();
  dispatch(updatePermissions(permissions));
  await StorageUtils.add('permission', permissions);
};

export const getUserDetail = () => async (dispatch: AppDispatch) => {
  const detail = await getUserInfo();
  if (!detail) return;
  dispatch(simpleActions.setAppUserInfo(detail));
  await StorageUtils.add('userDetail', detail).catch(() => log.warn('The user detail could not be stored.'));
};
