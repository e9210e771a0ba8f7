import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { showAlert } from '@/platform/alert';
import { mayOpen, open } from '@/platform/links';
import { createLog } from '@/platform/log';

const log = createLog('documents');

const isWanted = () =>
  showAlert({
    title: i18nFormat('base.documentReady'),
    buttons: [
      { text: i18nFormat('cancel'), answer: false },
      { text: i18nFormat('downloadText'), answer: true },
    ],
  });

/** Opens a document outside the app. An address that a server gives must not start anything but a browser. */
export function openFile(address: string): void {
  if (!/^https?:\/\//i.test(address)) {
    log.warn('A document has no safe address.');
    showToast(i18nFormat('base.loadFailed'));
    return;
  }
  const openIt = async () => {
    // In a browser, what took long to write takes one more press.
    if (mayOpen() || (await isWanted())) await open(address);
  };
  openIt().catch(() => log.warn('The document could not be opened.'));
}

/** Opens a document of the file store, which on the desk is the web host itself. */
export const openStored = (store: string, place: string, host: string): void =>
  openFile(`${host.endsWith(`//${store}/`) ? host : `https://${store}/`}${place}`);
