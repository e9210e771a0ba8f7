import type { Access } from '@/components/settings/useSettingsPage';
import { useIsReader } from './useIsReader';

/** What the user may change of a charger's settings. */
export function useChargerAccess(status?: string): Access {
  if (useIsReader()) return 'readOnly';
  return status === 'OFFLINE' ? 'offline' : undefined;
}
