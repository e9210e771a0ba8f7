import { useSendGuard } from '@/components/role/useSendGuard';
import type { Access } from '@/components/settings/useSettingsPage';

/** What the user may change of a charger's settings. */
export function useChargerAccess(status?: string): Access {
  const { isLocked } = useSendGuard();
  if (isLocked) return 'readOnly';
  return status === 'OFFLINE' ? 'offline' : undefined;
}
