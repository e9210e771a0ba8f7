import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { get, post } from './request';
import type { AnnouncementV1 } from './types';

/** The phones' channel. */
export const CHANNEL = 3;

export const getMenuList = (params: { channel: number; email?: string }) =>
  post<MenuItemV1[] | null>({ url: '/sys/login/menu', params });

export const getAllIecPath = (params = {}) =>
  get<Record<string, unknown> | null>({ url: '/sys/iec/getAllIecPath', params });

export const getMaintainMessage = () =>
  get<AnnouncementV1 | null>({ url: '/sys/login/getMaintenanceInfo', isInterceptor: false });

/** Sets the password of an account whose mailed code is given. */
export const recoverPassword = (params: { email: string; code: string; password: string }) =>
  post({ url: '/sys/tourist/forget', params, isInterceptor: false });

/** Passwords as `passwordFormat` gives them; `salt` is the digest of the old one. */
export const changePassword = (params: { email?: string; oldPassword: string; salt: string; newPassword: string }) =>
  post({ url: '/sys/sysUser/updatePassword', params, isInterceptor: false });
