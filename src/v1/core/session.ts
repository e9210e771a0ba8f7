import { resetTo } from '@/core/navigation/rootNavigation';
import { store, useStore } from '@/core/store/store';
import type { OrgVO, SysUserVO } from '../api/types';
import { bySortNo } from './dealMenu';

interface SessionV1 {
  user: SysUserVO;
  org: OrgVO;
  locale: string;
  /** The user's right codes in one text. */
  rights: string;
  /** Pages offer to add and change things too. */
  isFull: boolean;
}

/** Who is logged in, with the types that the store, which knows no legacy code, cannot give. */
export function useSessionV1(): SessionV1 {
  const { userInfo: user, orgInfo: org, locale, rights } = useStore(({ commonV1 }) => commonV1);
  const isFull = useStore(({ app }) => app.resetToV1);
  return { user, org, locale, rights, isFull };
}

const rolesOf = ({ roleType, roleId }: SysUserVO) => ({
  isPlatform: roleType === 1,
  isPlatformSupper: roleId === '1000',
  isPlatformManager: roleId === '101',
  isPlatformOperation: roleId === '102',
  isPlatformVisitor: roleId === '103',
  isDistributor: roleType === 2,
  isDistributorSupper: roleId === '2000',
  isDistributorManager: roleId === '201',
  isDistributorOperation: roleId === '202',
  isDistributorVisitor: roleId === '203',
  isOwner: roleType === 3,
  isOwnerUser: roleId === '301',
  isDemo: roleType === 4,
  isDemoUser: roleId === '401',
  isVisitor: roleId === '103' || roleId === '203',
  /** May look only. */
  isGuest: ['103', '203', '302'].includes(roleId ?? ''),
  /** Neither a guest nor the demo user. */
  mayChange: !['103', '203', '302', '401'].includes(roleId ?? ''),
  isOperator: roleId === '102' || roleId === '202',
});

/** What the user is, for what he may see and do. */
export const useRoleType = () => rolesOf(useSessionV1().user);

export const homeOf = (user: SysUserVO) => (rolesOf(user).isOwner ? '/pages/tabbar-owner' : '/pages/tabbar');

/** Shows the home of the user's role in place of everything: a tab of it, else the menu's first. Without a menu it is the login page. */
export function openHomeV1(tab?: string): void {
  const { userInfo, menuListOrg } = store.getState().commonV1;
  const [first] = [...menuListOrg].sort(bySortNo);
  if (first) resetTo(homeOf(userInfo), { screen: tab ?? first.url });
  else resetTo('/pages/login');
}
