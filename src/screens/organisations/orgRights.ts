import { UserRole, UserType } from '@/api/apiConstants';
import type { OrgAccountRow } from '@/api/orgApi';
import type { UserDetail } from '@/core/store/types';

/** What the user may do with an organisation. In their own one it is never more than in another. */
export function orgRights({ roleType, userType }: UserDetail, isOwn: boolean) {
  const isSuperAdmin = roleType === UserRole.superAdmin;
  const isPlant = userType === UserType.plant;
  const managesOther = !isOwn && (isSuperAdmin || roleType === UserRole.admin);
  return {
    canEdit: isSuperAdmin || managesOther,
    canShowParent: managesOther || (isSuperAdmin && !isPlant),
    canMove: isSuperAdmin && !isOwn,
    canDelete: isSuperAdmin && !isOwn && isPlant,
  };
}

type AccountAction = 'edit' | 'reset' | 'delete';

/** What the user may do with an account of an organisation. */
export function accountActions(
  user: UserDetail,
  isOwn: boolean,
  { email, userRole }: Pick<OrgAccountRow, 'email' | 'userRole'>,
): AccountAction[] {
  if (email === user.account) return [];
  if (userRole === UserRole.superAdmin) return isOwn ? [] : ['reset'];
  const isPeer = userRole === UserRole.admin && user.roleType === UserRole.admin;
  return isOwn && isPeer ? [] : ['edit', 'reset', 'delete'];
}
