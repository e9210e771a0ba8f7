import { Platform } from 'react-native';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';

const log = createLog('mayOpenHere');

const appStore = /^(itms-apps:\/|https:\/\/(itunes|apps)\.apple\.com(\/|$))/;
const androidApps = /play\.google\.com|\.apk/;

/** Whether a policy's page may go to an address itself. Links into the App Store are handed to the system. */
export function mayOpenHere(url: string): boolean {
  if (appStore.test(url)) {
    open(url).catch((error) => log.warn('The store could not be opened:', error));
    return false;
  }
  // Apple's rules forbid leading users to apps for other systems.
  return Platform.OS !== 'ios' || !androidApps.test(url);
}
