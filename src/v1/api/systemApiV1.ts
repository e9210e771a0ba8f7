import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import { get, post } from './request';
import type { OrgVO } from './types';

interface CountryV1 {
  id: Id;
  codeName?: string;
  nameEn?: string;
}

interface TimeZoneV1 {
  id: Id;
  codeName?: string;
  timeEquation?: string;
}

export const getCountryListV1 = () => get<CountryV1[] | null>({ url: '/sys/sysCountry/getList' });

export const getTimeZoneListV1 = () => get<TimeZoneV1[] | null>({ url: '/sys/sysTimeZone/getList' });

export const getCurrencyListV1 = () =>
  get<{ id: Id; currency: string }[] | null>({ url: '/sys/baseCurrencyInfo/getList' });

/** Each has a time pattern and a date pattern, as the organisation's own. */
export const getTimeFormatList = () =>
  get<{ id: Id; timeFormat: string }[] | null>({ url: '/sys/time/format/getList' });

export const getSystemSetting = (params: Pick<OrgVO, 'id'>) => get<OrgVO | null>({ url: '/sys/sysOrg/get', params });

/** Takes the id with the settings that change. */
export const updateSystemSetting = (data: OrgVO) => post({ url: '/sys/sysOrg/updateSysConfig', data });
