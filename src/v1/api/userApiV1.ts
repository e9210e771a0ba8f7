import { get } from '../core/httpClientV1';
import type { SysUserVO } from './types';

export const getUserInfoById = (params: Pick<SysUserVO, 'id'>) => get<SysUserVO>({ url: '/sys/sysUser/get', params });
