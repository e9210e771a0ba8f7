import type { StoreState } from '@/core/store/store';

const OWNER = '301';

/** Whether a legacy user gets this tab: the home shows what the server's menu lists, owners see no device alarms. */
export function isTabOffered(
  tab: string,
  barName: string | undefined,
  { userInfo, menuListOrg }: Pick<StoreState['commonV1'], 'userInfo' | 'menuListOrg'>,
): boolean {
  if (tab === '/pages/station/deviceDetails/warn' && userInfo.roleId === OWNER) return false;
  return barName !== '/pages/tabbar' || menuListOrg.some(({ url }) => url === tab);
}
