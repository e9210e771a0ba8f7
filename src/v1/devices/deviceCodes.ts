import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';

interface CodeName {
  name: TextKey;
}

interface State extends CodeName {
  /** The same state in the current interface, for its sign and colour. */
  sign: 'standby' | 'ONLINE' | 'FAULT' | 'OFFLINE';
}

const standby: State = { name: 'standby', sign: 'standby' };
const generates: State = { name: 'powerGenerate', sign: 'ONLINE' };
const faulty: State = { name: 'broken', sign: 'FAULT' };
const offline: State = { name: 'outline', sign: 'OFFLINE' };

/** By `deviceStatus`. */
export const deviceStates: Partial<Record<string, State>> = {
  '-1': offline,
  0: standby,
  1: standby,
  2: generates,
  3: faulty,
  4: standby,
  5: generates,
};

/** By `deviceType`. */
export const deviceKinds: Partial<Record<string, CodeName>> = {
  1: { name: 'gridInverter' },
  2: { name: 'energyStorageInverter' },
  3: { name: 'collector' },
  4: { name: 'smartDevice' },
  5: { name: 'smartDevice' },
  6: { name: 'smartDevice' },
};

/** What filters offer: `id` holds the codes, `key` is the kind's name on the server. */
export const deviceKindChoices = [
  { id: [1], key: 'gridInverter', name: 'gridInverter' },
  { id: [2], key: 'energyStorageInverter', name: 'energyStorageInverter' },
  { id: [3], key: 'collector', name: 'collector' },
  { id: [6], key: 'smart', name: 'smartDevice' },
] as const;

const isMakersOwn = has('makesInverters');

/** Where a smart meter can measure. */
export const installPositions: readonly (CodeName & { id: number; desc: TextKey })[] = [
  { id: 1, name: 'generationPosition', desc: isMakersOwn ? 'generationPositionDesc' : 'generationPositionDescODM' },
  { id: 2, name: 'meterPosition', desc: isMakersOwn ? 'meterPositionDesc' : 'meterPositionDescODM' },
];

/** `masterOrSlave`: what an inverter is in a parallel system. */
export const parallelRole = { none: 0, slave: 1, master: 2 } as const;

// Further codes, which no page tells so far.

/** The kinds where a collector counts as a smart device. */
export const broadDeviceKinds: typeof deviceKinds = { ...deviceKinds, 3: { name: 'smartDevice' } };

/** The states as a filter can offer them: `id` holds the codes. */
export const deviceStateChoices = [
  { id: [0, 1, 4], ...standby },
  { id: [2, 5], ...generates },
  { id: [3], ...faulty },
  { id: [-1], ...offline },
] as const;

/** What a storage inverter works for. */
export const operatingModes: Partial<Record<string, CodeName>> = {
  '1#1': { name: 'generalMode' },
  '1#2': { name: 'economicModel' },
  '1#3': { name: 'upsMode' },
  2: { name: 'offMode' },
};

/** Of a meter. */
export const meterStates: Partial<Record<string, CodeName>> = {
  0: { name: 'noAccess' },
  1: { name: 'abnormal' },
  3: { name: 'normal' },
};

/** By what a device reaches the server. */
export const communicationKinds: Partial<Record<string, string>> = { 1: 'RS485', 2: 'WIFI', 3: 'GPRS', 4: 'LAN' };
