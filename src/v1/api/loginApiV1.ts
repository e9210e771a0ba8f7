import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { get, post } from '../core/httpClientV1';
import type { AnnouncementV1 } from './types';

/** The phones' channel. */
export const CHANNEL = 3;

export const getMenuList = (params: { channel: number; email?: string }) =>
  post<MenuItemV1[]>({ url: '/sys/login/menu', params });

export const getAllIecPath = (params = {}) => get<Record<string, unknown>>({ url: '/sys/iec/getAllIecPath', params });

export const getMaintainMessage = () =>
  get<AnnouncementV1>({ url: '/sys/login/getMaintenanceInfo', isInterceptor: false });
