import type { AppVersionInfo } from '@/core/store/types';
import type { ConfigListItem } from '@/i18n/reference/ConfigListItem';
import apiRequest, { type ApiRequest } from './httpClient';
import { pathOf } from './requestAddress';
import type { CustomSettingEntry } from './types';
import { wholeList } from './wholeList';

export { getCustomSetting, getEmailCode as sentCode } from './userApi';

export const API = {
  validAccount: '/app/user/valid/account',
  validCode: '/app/user/valid/code',
  modifyAccount: '/app/user/modify/account',
  delete: '/app/user/delete',
  dateFormat: '/common/dateFormat/type',
  customSetting: '/app/user/custom/setting',
  feedback: '/app/user/feedback',
  accountName: '/app/user/modify/accountName',
  accountImage: '/app/user/modify/accountImage',
  modifyPwd: '/app/user/modify/pwd',
  modifyPwdFirst: '/app/user/modify/twoPwd',
  resetPwd: '/app/user/resetpwd',
  appVersions: '/appVersion/getAppVersionsById',
  defaultCountry: '/app/user/country/default',
  vornActive: '/openapi/vorn/active',
  vornActiveCheck: '/openapi/vorn/active/check',
  vornDevices: '/openapi/devices',
};

/** Rejects when this is not the user's password. */
export const validOldAccount = (data: { pwd: string }, options?: Pick<ApiRequest, 'params' | 'retry'>) =>
  apiRequest({ url: API.validAccount, method: 'post', data, ...options });

/** Whether this is the user's password by now. Asked once, since a cloud may lock an account after several wrong ones. */
export const isPassword = (pwd: string): Promise<boolean> =>
  validOldAccount({ pwd }, { params: { notShowError: true }, retry: 0 }).then(() => true);

export const validOldEmailCode = (data: { email: string; code: string }) =>
  apiRequest({ url: API.validCode, method: 'post', data });

export const modifyAccount = (data: { oldAccount: string; account: string; mailCode: string }) =>
  apiRequest({ url: API.modifyAccount, method: 'post', data, retry: 0 });

export const deleteAccount = (params: { mailCode: string }) => apiRequest({ url: API.delete, params, retry: 0 });

export const getDateFormat = () =>
  apiRequest<Pick<ConfigListItem, 'k' | 'v'>[]>({ url: API.dateFormat }).then(wholeList);

export const setCustomSetting = (data: CustomSettingEntry) =>
  apiRequest({ url: API.customSetting, method: 'post', data });

/** Fields "comment", "telEmail" and "terminal", and one field "files" for each picture. */
export const feedBack = (data: FormData) =>
  apiRequest({
    url: API.feedback,
    method: 'post',
    data,
    headers: { Accept: 'application/json' },
    retry: 0,
    tellsLoss: true,
  });

export const modifyAccountName = (params: { accountName: string }) => apiRequest({ url: API.accountName, params });

/** `accountImage` is the path that `uploadFile` gave. */
export const modifyAccountImage = (params: { accountImage: string }) => apiRequest({ url: API.accountImage, params });

// A repeat of these after a lost reply would find the old password gone and report a failure.

export const modifyPwd = (data: { newPassword: string; oldPassword: string; repeatPassword: string }) =>
  apiRequest({ url: API.modifyPwd, method: 'post', data, retry: 0 });

export const modifyPwdFirst = (data: { newPassword: string; repeatPassword: string }) =>
  apiRequest({ url: API.modifyPwdFirst, method: 'post', data, retry: 0 });

export const resetPwd = (data: object) => apiRequest({ url: API.resetPwd, method: 'post', data, retry: 0 });

/** Holds up the start of the app, so it gives up early. */
export const getAppVersionsById = (params: { appId: string }) =>
  apiRequest<AppVersionInfo>({ url: API.appVersions, params, timeout: 3000, retry: 0 });

/** The usual time zone of a country, which is given by the number that ends its key. */
export const defaultCountry = (country: string | number) =>
  apiRequest<{ timezone: string; timezoneKey: string }>({ url: pathOf(API.defaultCountry, country) });

export const vornActiveCheck = () =>
  apiRequest<{ needActive: boolean; topic: string | null }>({ url: API.vornActiveCheck });

export const getVornOwnerDevices = () =>
  apiRequest<{ deviceName: string; deviceSN: string }[]>({ url: API.vornDevices }).then(wholeList);

/** Makes the account's topic when there is none yet. */
export const getVornTopic = () => apiRequest<string>({ url: API.vornActive });
