import { newest } from '@/core/fetch/newest';
import type { UserDetail } from '@/core/store/types';
import { UserType } from './apiConstants';
import apiRequest, { type ApiRequest } from './httpClient';
import type { CustomSettingEntry } from './types';
import { wholeList } from './wholeList';

export const API = {
  checkToken: '/common/check_token',
  login: '/app/user/login',
  logout: '/app/user/logout',
  userDetail: '/app/user/userdetail',
  emailCode: '/app/user/email',
  registerByEmail: '/app/user/register/by_email',
  registerByOrg: '/app/organization/register',
  resetPwd: '/app/user/resetpwd',
  customSetting: '/app/user/custom/setting/v2',
  checkSteps: '/app/user/check/steps',
  delete: '/app/user/delete',
  check: '/app/user/check',
  policyAgreeTime: '/app/user/modify/policyAgreeTime',
  site: '/app/user/getSite',
};

/** The token and the kind of account, a `UserType`. */
export type LoginResult = [token: string, userType: string];

// Passwords are given in the form that `passwordFormat` makes, here and in all other calls.

export const checkToken = () => apiRequest<boolean>({ url: API.checkToken });

export const login = (
  data: { account: string; pwd: string },
  options?: Pick<ApiRequest, 'params' | 'retry' | 'signal'>,
) => apiRequest<LoginResult>({ url: API.login, method: 'post', data, ...options });

/**
 * Whether an account has this password: for changes that are made without a login. With `isOwner` it must be of that kind
 * too, since whoever registers may have had another account before. Asked once, since a cloud may lock it.
 */
export const canLogIn = (account: string, pwd: string, isOwner?: boolean): Promise<boolean> =>
  login({ account, pwd }, { params: { notShowError: true }, retry: 0 }).then(
    ([, userType]) => isOwner === undefined || isOwner === (userType === UserType.owner),
  );

const newestUser = newest<UserDetail>();

/** Gives nothing when the request fails. */
export const getUserInfo = (): Promise<UserDetail | undefined> =>
  newestUser(
    apiRequest<UserDetail>({ url: API.userDetail }).then(
      // A record that does not tell whose home to show is no answer.
      (detail) => (detail?.userType ? detail : undefined),
      () => undefined,
    ),
  );

/** Has a code mailed to the account, which proves who asks for what `codeType` names. */
export const getEmailCode = (params: {
  account: string;
  codeType: 'RESET_PWD' | 'REGISTER_USER' | 'REGISTER_DISTRIBUTOR' | 'UNREGISTER_USER' | 'RESET_ACCOUNT';
}) => apiRequest({ url: API.emailCode, params, retry: 0 });

export const registerByEmail = (data: object) =>
  apiRequest({ url: API.registerByEmail, method: 'post', data, retry: 0 });

export const registerByOrg = (data: object) => apiRequest({ url: API.registerByOrg, method: 'post', data, retry: 0 });

export const userResetPwd = (data: { account: string; mailCode: string; password: string; repeatPassword: string }) =>
  apiRequest({ url: API.resetPwd, method: 'post', data, retry: 0 });

export const getCustomSetting = (options?: Pick<ApiRequest, 'tellsLoss'>) =>
  apiRequest<CustomSettingEntry[]>({ url: API.customSetting, ...options }).then(wholeList);

/** Which steps of the first login are done. */
export const checkSteps = () => apiRequest<{ systemSettings: boolean; password: boolean }>({ url: API.checkSteps });

export const logout = () => apiRequest({ url: API.logout });

export const deleteAccount = () => apiRequest({ url: API.delete, retry: 0 });

export const userDelete = deleteAccount;

export const check = (data: object) => apiRequest({ url: API.check, method: 'post', data });

export const policyAgreeTime = (data: object) => apiRequest({ url: API.policyAgreeTime, method: 'post', data });

export const getSite = () => apiRequest({ url: API.site });
