import type { Query } from '@/api/requestAddress';
import { wholeReply } from '@/api/wholeReply';
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import type { AppVersionInfo } from '@/core/store/types';
import { get, post } from './request';
import type { AnnouncementV1, LoginResultV1 } from './types';

/** The phones' channel. */
export const CHANNEL = 3;
/** The start asks for much, and goes on without what stays silent. */
export const START_TIMEOUT = 5000;

export const getMenuList = (params: { channel: number; email?: string }) =>
  post<MenuItemV1[] | null>({ url: '/sys/login/menu', params });

export const getAllIecPath = (params = {}) =>
  get<Record<string, unknown> | null>({ url: '/sys/iec/getAllIecPath', params });

export const getMaintainMessage = () =>
  get<AnnouncementV1 | null>({ url: '/sys/login/getMaintenanceInfo', isInterceptor: false, timeout: START_TIMEOUT });

/** Resolves while the session holds. */
export const checkTokenV1 = (params: { token: string }, asksForSession = false) =>
  get({ url: '/checkToken', params, asksForSession, isShowToast: false, isInterceptor: false, timeout: START_TIMEOUT });

/** The password as `passwordFormat` gives it, and its digest from `passwordFormatOld`. */
export const loginV1 = (data: { email: string; password: string; salt: string }, isShowToast = true) =>
  post<LoginResultV1 | null>({
    url: '/sys/login/manager',
    data: { ...data, isInterceptor: false, channel: CHANNEL },
    isInterceptor: false,
    isShowToast,
  }).then(wholeReply);

export const loginBySampleUser = () =>
  post<LoginResultV1 | null>({
    url: '/sys/login/demoManager',
    data: { channel: CHANNEL },
    isInterceptor: false,
  }).then(wholeReply);

/** Records when the user accepted the privacy policy: "YYYY-MM-DD HH:mm:ss". */
export const updatePolicy = (params: { email: string; agreeTime: string }) =>
  get({ url: '/sys/login/updatePolicy', params, isInterceptor: false });

/** The server's texts by key and language. */
export const getLanguageMessage = () =>
  get<Record<string, Record<string, string | null> | null> | null>({
    url: '/sys/login/getLanguageByType',
    params: { type: 3 },
    isInterceptor: false,
    timeout: START_TIMEOUT,
  });

/** The site that the server assigns to this client. */
export const getServiceEnv = () =>
  get<string | null>({ url: '/target_host', isInterceptor: false, timeout: START_TIMEOUT });

export const getNewVersion = (params: Query) =>
  post({ url: '/sys/login/getLastAppVersion', params, isInterceptor: false });

export const getAppDownloadInfo = (params: { appid: string }) =>
  post<AppVersionInfo>({ url: '/sys/login/getAppVersionDetail', params, isInterceptor: false, timeout: START_TIMEOUT });

/** Where a partner's customers get the app for their iPhones. */
export const getABMCode = () =>
  get<{ abmLink?: string } | null>({ url: '/sys/tourist/getABMCode?type=durnel', isInterceptor: false });

/** Sets the password of an account whose mailed code is given. */
export const recoverPassword = (params: { email: string; code: string; password: string }) =>
  post({ url: '/sys/tourist/forget', params, isInterceptor: false });

/** Passwords as `passwordFormat` gives them; `salt` is the digest of the old one. */
export const changePassword = (
  params: { email?: string; oldPassword: string; salt: string; newPassword: string },
  isShowToast = true,
) => post({ url: '/sys/sysUser/updatePassword', params, isInterceptor: false, isShowToast });
