import type { TextKey } from '@/i18n/dictionary';

interface State {
  name: TextKey;
  color: string;
}

/** By `powerStationStatus` and `stationRunStatus`. */
export const stationStates: Partial<Record<string, State>> = {
  1: { name: 'run', color: '#61ac62' },
  2: { name: 'abnormal', color: '#FF6961' },
  3: { name: 'outline', color: '#aeaeae' },
};

export const OFFLINE = 3;

/** `stationRunType`: what stands in a station, and how it works together. */
export const runTypes = { storage: 0, grid: 1, exportLimited: 2, parallel: 3, masterAndSlaves: 4 } as const;
