import { type FirmwareFile, firmwareUpgrade } from '@/core/session/sessionGlobals';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { getFirmwareVersion } from '../capabilities/firmwareVersion';

type FirmwareFiles = typeof firmwareUpgrade;

export interface Upgrade {
  file: FirmwareFile;
  /** What the device will say of itself afterwards. */
  latestVersion: string;
}

const isOlder = (main: number, sub: number, { mainVersion, subVersion }: FirmwareFile): boolean =>
  main < Number(mainVersion) || (main === Number(mainVersion) && sub < Number(subVersion));

/** The kind of file that is newer than what the device runs, or "". The processor for communication goes first. */
function isUpgrade(values: DeviceValues, { ARM, DSP }: FirmwareFiles = firmwareUpgrade): 'ARM' | 'DSP' | '' {
  const { mainARM, subARM, mainDSP, subDSP } = getFirmwareVersion(values);
  if (isOlder(mainARM, subARM, ARM)) return 'ARM';
  return isOlder(mainDSP, subDSP, DSP) ? 'DSP' : '';
}

const bytesOf = (word: unknown) => [24, 16, 8, 0].map((shift) => (Number(word) >>> shift) & 0xff);
const textOf = (words: readonly (readonly unknown[])[]) => words.map((bytes) => `V${bytes.join('.')}`).join('-');

/** The version that the device runs, and the upgrade that the phone holds for it. */
export function findUpgrade(
  values: DeviceValues,
  files: FirmwareFiles = firmwareUpgrade,
): { currentVersion: string; upgrade?: Upgrade } {
  const words = [values.firmwareVersion, values.internalFirmwareVersion].map(bytesOf);
  const currentVersion = textOf(words);
  const type = isUpgrade(values, files);
  if (!type) return { currentVersion };
  const file = files[type];
  const place = type === 'ARM' ? 0 : 1;
  const newer = [file.mainVersion, file.subVersion];
  const latest = words.map((bytes, word) => bytes.map((byte, index) => (index === place ? newer[word] : byte)));
  return { currentVersion, upgrade: { file, latestVersion: textOf(latest) } };
}
