import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';

const log = createLog('documents');

/** Opens a document outside the app. An address that a server gives must not start anything but a browser. */
export function openFile(address: string): void {
  if (!/^https?:\/\//i.test(address)) {
    log.warn('A document has no safe address.');
    showToast(i18nFormat('base.loadFailed'));
    return;
  }
  open(address).catch(() => log.warn('The document could not be opened.'));
}

/** Opens a document of the file store, which on the desk is the web host itself. */
export const openStored = (store: string, place: string, host: string): void =>
  openFile(`${host.endsWith(`//${store}/`) ? host : `https://${store}/`}${place}`);
