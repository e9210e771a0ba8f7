import { useFetched } from '@/core/fetch/useFetched';
import { get } from '../api/request';
import { useRoleType } from '../core/session';

const checkSettingAllow = (params: { sn: string }) =>
  get<boolean | null>({ url: '/sys/deviceSetting/checkSettingAllow', params, isShowToast: false });

/** Whether the user may see and change a device's parameters; not until the server has said so. */
export function useParamsAccess(sn: string): boolean {
  const { isGuest } = useRoleType();
  const mayAsk = !!sn && !isGuest;
  return !!useFetched(mayAsk ? sn : null, () => checkSettingAllow({ sn }), { asksOnce: true }).value;
}
