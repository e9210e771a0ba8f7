import type { Query } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import { get, post } from './request';
import type { OrgVO } from './types';

/** What can be chosen: `codeName` is in the user's language, where there is such a name. */
export interface ChoiceV1 {
  id: Id;
  name: string;
}

export const getCountryListV1 = async (): Promise<ChoiceV1[]> => {
  const list = await get<{ id: Id; codeName?: string; nameEn?: string }[]>({ url: '/sys/sysCountry/getList' });
  return wholeList(list).map(({ id, codeName, nameEn = '' }) => ({ id, name: codeName || nameEn }));
};

export const getTimeZoneListV1 = async (): Promise<ChoiceV1[]> => {
  const list = await get<{ id: Id; codeName?: string; timeEquation?: string }[]>({ url: '/sys/sysTimeZone/getList' });
  return wholeList(list).map(({ id, codeName, timeEquation = '' }) => ({ id, name: codeName || timeEquation }));
};

export const getCurrencyListV1 = async (): Promise<ChoiceV1[]> => {
  const list = await get<{ id: Id; currency: string }[]>({ url: '/sys/baseCurrencyInfo/getList' });
  return wholeList(list).map(({ id, currency: name }) => ({ id, name }));
};

/** Each has a time pattern and a date pattern, as the organisation's own. */
export const getTimeFormatList = () =>
  get<{ id: Id; timeFormat: string }[]>({ url: '/sys/time/format/getList' }).then(wholeList);

export const getSystemSetting = (params: Pick<OrgVO, 'id'>) => get<OrgVO | null>({ url: '/sys/sysOrg/get', params });

/** Takes the id with the settings that change. */
export const updateSystemSetting = (data: OrgVO) => post({ url: '/sys/sysOrg/updateSysConfig', data });

export const setpasswordValidation = (data: object, params: Query) =>
  post({ url: '/sys/sysUser/modifyPasswordValidation', data, params });
