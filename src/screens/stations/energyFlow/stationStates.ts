import type { TextKey } from '@/i18n/dictionary';

export interface StationState {
  /** A state without a text shows "--". */
  text?: TextKey;
  color: string;
}

/** How a station's state is shown; a state that is not listed shows "--" and no picture. */
export const stationStates: Record<string, StationState | undefined> = {
  ONLINE: { text: 'device.normal', color: '#61AC62' },
  OFFLINE: { text: 'state.allOffline', color: '#646464' },
  PARTIALLY_OFFLINE: { text: 'state.partOffline', color: '#DA914E' },
  FAULT: { text: 'station.fail', color: '#DA4E51' },
  standby: { color: '#DA914E' },
};
