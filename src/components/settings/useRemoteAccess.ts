import { useSendGuard } from '../role/useSendGuard';
import type { Access } from './useSettingsPage';

/** What the user may do on a device that is reached through the cloud. */
export function useRemoteAccess(status?: string): Access {
  const { isLocked } = useSendGuard();
  if (isLocked) return 'readOnly';
  return status === 'OFFLINE' ? 'offline' : undefined;
}
