import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

export interface StationState {
  /** A state without a text shows "--". */
  text?: TextKey;
  color: string;
}

/** How a station's state is shown; a state that is not listed shows "--" and no picture. */
export const stationStates: Record<string, StationState | undefined> = {
  ONLINE: { text: 'device.normal', color: ink.good },
  OFFLINE: { text: 'state.allOffline', color: ink.normal },
  PARTIALLY_OFFLINE: { text: 'state.partOffline', color: ink.warning },
  FAULT: { text: 'station.fail', color: ink.error },
  standby: { color: ink.warning },
};
