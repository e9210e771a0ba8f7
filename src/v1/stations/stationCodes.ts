import type { TextKey } from '@/i18n/dictionary';

interface State {
  name: TextKey;
  /** The same state in the current interface, for its sign and colour. */
  sign: 'ONLINE' | 'FAULT' | 'OFFLINE';
}

/** By `powerStationStatus` and `stationRunStatus`. */
export const stationStatesV1: Partial<Record<string, State>> = {
  1: { name: 'run', sign: 'ONLINE' },
  2: { name: 'abnormal', sign: 'FAULT' },
  3: { name: 'outline', sign: 'OFFLINE' },
};

export const RUNNING = 1;
export const OFFLINE = 3;

/** `stationRunType`: what stands in a station, and how it works together. */
export const runTypes = { storage: 0, grid: 1, exportLimited: 2, parallel: 3, masterAndSlaves: 4 } as const;
