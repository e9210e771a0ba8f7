import { open } from '@/platform/links';
import { createLog } from '@/platform/log';

const log = createLog('documents');

/** Opens a document outside the app. An address from outside must not start anything else; on the desk the host has no certificate. */
export function openFile(address: string, host: string): void {
  if (!address.startsWith('https://') && !address.startsWith(host)) {
    log.warn('A document has no safe address.');
    return;
  }
  open(address).catch(() => log.warn('The document could not be opened.'));
}

/** Opens a document of the file store, which on the desk is the web host itself. */
export const openStored = (store: string, place: string, host: string): void =>
  openFile(`${host.endsWith(`//${store}/`) ? host : `https://${store}/`}${place}`, host);
