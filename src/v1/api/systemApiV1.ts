import { get } from '../core/httpClientV1';
import type { OrgVO } from './types';

export const getSystemSetting = (params: Pick<OrgVO, 'id'>) => get<OrgVO>({ url: '/sys/sysOrg/get', params });
