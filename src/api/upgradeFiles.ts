import { type FirmwareFile, firmwareUpgrade } from '@/core/session/sessionGlobals';
import { cacheDir, download, remove, rename, size } from '@/platform/files';
import { createLog } from '@/platform/log';
import apiRequest from './httpClient';
import { wholeList } from './wholeList';

const log = createLog('upgradeFiles');

type FirmwareType = keyof typeof firmwareUpgrade;

interface FirmwareListEntry extends FirmwareFile {
  firmwareType: string;
  createTime: string | number;
  fileName: string;
  ossUrl: string;
}

/** Where the phone keeps a firmware file. */
export const firmwarePath = (fileName: string): string => cacheDir + encodeURIComponent(fileName);

const isNewer = ({ createTime }: FirmwareListEntry, known: FirmwareFile): boolean =>
  known.createTime === null || createTime > known.createTime;

/** A name with a path in it could replace any file of the app, and an open line could bring any firmware. */
const isSafe = ({ fileName, ossUrl }: FirmwareListEntry): boolean =>
  !/[/\\]|^\.{0,2}$/.test(fileName) && ossUrl.startsWith('https://');

const arriving = new Set<string>();

/** Fetches a file beside the present one, which gives way only when the new one is there whole. */
async function replaceFile(type: FirmwareType, entry: FirmwareListEntry): Promise<void> {
  const { ossUrl, createTime, fileName, mainVersion, subVersion, firmwareFileSize } = entry;
  const path = firmwarePath(fileName);
  const newPath = `${path}.new`;
  await download(ossUrl, newPath);
  const expected = Number(firmwareFileSize);
  if (expected > 0 && (await size(newPath)) !== expected) {
    await remove(newPath);
    throw new Error('its size is not the one that was announced');
  }
  const { fileName: oldName } = firmwareUpgrade[type];
  await rename(newPath, path);
  firmwareUpgrade[type] = { createTime, fileName, mainVersion, subVersion, firmwareFileSize };
  if (oldName && oldName !== fileName) await remove(firmwarePath(oldName));
}

/** Asks the cloud for newer firmware and starts to fetch it, without waiting for the files. */
export async function getUpgradeFiles(): Promise<void> {
  const list = await apiRequest<FirmwareListEntry[]>({ url: '/iot/direct/all/firmware' }).then(wholeList);
  for (const type of ['ARM', 'DSP'] as const) {
    let newest: FirmwareListEntry | undefined;
    for (const entry of list) {
      if (entry.firmwareType !== type || !isSafe(entry)) continue;
      if (isNewer(entry, newest ?? firmwareUpgrade[type])) newest = entry;
    }
    if (!newest || arriving.has(type)) continue;
    arriving.add(type);
    replaceFile(type, newest)
      .catch(({ message }: Error) => log.warn(`The ${type} firmware was not fetched: ${message}`))
      .finally(() => arriving.delete(type));
  }
}
