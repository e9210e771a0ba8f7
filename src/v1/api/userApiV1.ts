import type { Query } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import { toPart } from '@/platform/upload';
import type { PickedFile } from '@/platform/upload.types';
import { get, post } from './request';
import type { OrgVO, SysUserVO } from './types';

/** The password as `passwordFormat` gives it, and its digest from `passwordFormatOld`. */
interface PasswordCheck {
  email?: string;
  password: string;
  salt: string;
}

// Where the flag can be given, a refusal is shown only on request: its page tells it in a place of its own.

export const getUserInfoById = (params: Pick<SysUserVO, 'id'>) =>
  get<SysUserVO | null>({ url: '/sys/sysUser/get', params, isShowToast: false });

/** Takes the id with the fields that change. */
export const updateUserInfo = (data: SysUserVO, isShowToast = false) =>
  post({ url: '/sys/sysUser/update', data, isShowToast });

export const updateUsername = (params: Query) => post({ url: '/sys/sysUser/updateUsername', params });

/** The address that the upload gave; none for the default picture. */
export const saveAvatar = (params: { avatarPath: string }) => post({ url: '/sys/sysUser/updateAvatarPath', params });

export const changeEmail = (params: { email: string }, isShowToast = false) =>
  post({ url: '/sys/sysUser/updateEmail', params, isShowToast });

/** Resolves when the password is that of the account. */
export const accountValid = ({ email, password, salt }: PasswordCheck, isShowToast = false) =>
  post({
    url: '/sys/sysUser/passwordVerificationWhenChangeEmail',
    params: { email, password, salt },
    isShowToast,
  });

export const deleteAccountV1 = (data: { userId?: Id; email?: string; verifyCode: string }) =>
  post({ url: '/sys/sysUser/deleteWithCode', data, isShowToast: false });

export interface AfterSaleContact {
  countryName: string;
  email?: string;
  phone?: string;
}

export const getAfterSale = (params: Query) => get({ url: '/sys/afterSale/getList', params });

/** The service contacts of the edition with this host. */
export const getAfterSaleByDomain = (params: { domain: string }) =>
  get<AfterSaleContact[]>({ url: '/sys/afterSale/getListWithDomain', params }).then(wholeList);

export const getCorporateInfo = (params: Pick<OrgVO, 'id'>) => get<OrgVO | null>({ url: '/sys/sysOrg/get', params });

/** Takes the whole record. */
export const updateCorporateInfo = (data: OrgVO) => post({ url: '/sys/sysOrg/update', data });

/** Stores a picture with the service and gives its address there. */
export async function uploadFileV1(file: PickedFile): Promise<string> {
  const data = new FormData();
  data.append('file', await toPart(file));
  return post<string>({ url: '/img/oss/_upload', data, isShowToast: false });
}
