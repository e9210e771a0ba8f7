import type { TextKey } from '@/i18n/dictionary';

/** The states of a device as the server names them; others have no words. */
export const deviceStates: Record<string, TextKey | undefined> = {
  NORMAL: 'device.normal',
  OFFLINE: 'device.offline',
  STANDBY: 'device.standby',
  FAULT: 'device.fault',
};
