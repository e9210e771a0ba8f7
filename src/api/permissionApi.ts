import type { UserPermissions } from '@/core/store/types';
import apiRequest from './httpClient';

export { getCustomSetting } from './userApi';

export const API = {
  permission: '/app/user/getPermission',
  statementDeny: '/app/user/modify/statementDeny',
};

export const getPermission = () => apiRequest<UserPermissions>({ url: API.permission });

/** The user wants to see the statement no more. */
export const statementDeny = () => apiRequest({ url: API.statementDeny, method: 'post' });
