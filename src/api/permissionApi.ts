import type { UserPermissions } from '@/core/store/types';
import apiRequest from './httpClient';

export { getCustomSetting } from './userApi';

export const API = {
  permission: '/app/user/getPermission',
  statementDeny: '/app/user/modify/statementDeny',
};

/** Without an answer the user's rights stay as they were, which nobody has to be told. */
export const getPermission = () => apiRequest<UserPermissions>({ url: API.permission, tellsLoss: true });

/** The user wants to see the statement no more. */
export const statementDeny = () => apiRequest({ url: API.statementDeny, method: 'post' });
