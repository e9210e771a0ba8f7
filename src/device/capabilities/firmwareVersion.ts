import type { DeviceValues } from './DeviceValues';

export interface FirmwareVersion {
  mainARM: number;
  subARM: number;
  mainDSP: number;
  subDSP: number;
  hardVersion1: number;
  hardVersion2: number;
}

const byteOf = (word: unknown, shift: number) => ((Number(word) || 0) >>> shift) & 0xff;

/** The version bytes of the two firmware words; a word that was not read counts as 0. */
export function getFirmwareVersion(values: DeviceValues): FirmwareVersion {
  const { firmwareVersion: main, internalFirmwareVersion: sub } = values;
  return {
    mainARM: byteOf(main, 24),
    subARM: byteOf(sub, 24),
    mainDSP: byteOf(main, 16),
    subDSP: byteOf(sub, 16),
    hardVersion1: 0,
    hardVersion2: 0,
  };
}

/** Main 3 and sub 5 are 3.05. The sub version has two digits, so one beyond 99 counts as 99 and stays the newest. */
const versionNumber = (main: number, sub: number) => (main * 100 + Math.min(sub, 99)) / 100;

export function getArmAndDspVer(values: DeviceValues): { arm: number; dsp: number } {
  const { mainARM, subARM, mainDSP, subDSP } = getFirmwareVersion(values);
  return { arm: versionNumber(mainARM, subARM), dsp: versionNumber(mainDSP, subDSP) };
}
