import { useFetched } from '@/core/fetch/useFetched';
import { get } from '../api/request';
import { useSessionV1 } from '../core/session';

const visitors = ['103', '203', '302'];

const checkSettingAllow = (params: { sn: string }) =>
  get<boolean | null>({ url: '/sys/deviceSetting/checkSettingAllow', params, isShowToast: false });

/** Whether the user may see and change a device's parameters; not until the server has said so. */
export function useParamsAccess(sn: string): boolean {
  const { roleId = '' } = useSessionV1().user;
  const mayAsk = !!sn && !visitors.includes(roleId);
  return !!useFetched(mayAsk ? sn : null, () => checkSettingAllow({ sn }), { asksOnce: true }).value;
}
