import { useStore } from '@/core/store/store';
import type { Access } from './useSettingsPage';

/** What the user may do on a device that is reached through the cloud. */
export function useRemoteAccess(status?: string): Access {
  const isVisitor = useStore(({ app }) => app.appUserInfo.roleType === 'VISITOR');
  if (isVisitor) return 'readOnly';
  return status === 'OFFLINE' ? 'offline' : undefined;
}
