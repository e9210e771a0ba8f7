import { StorageUtils, TOKEN } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import { fetchAfterStart } from '../fetchAfterStart';
import { chooseLanguage } from './chooseLanguage';
import { getLocaleUserList } from './getLocaleUserList';
import { restoreSite } from './restoreSite';
import { updateAppStore } from './updateAppStore';

const log = createLog('prepared');

/** One step of the start; a failure is noted and the start goes on. */
async function attempt(step: () => Promise<void>): Promise<void> {
  try {
    await step();
  } catch (error) {
    log.warn('A step of the start failed:', error);
  }
}

/** An iPhone keeps secrets when the app is deleted: the session of an earlier installation may be somebody else's. */
async function forgetEarlierInstallation(): Promise<void> {
  // Every start stores the language.
  if ((await StorageUtils.get('language')) === null) await StorageUtils.remove(TOKEN);
}

async function prepare(): Promise<void> {
  await Promise.all([attempt(forgetEarlierInstallation), attempt(restoreSite), attempt(chooseLanguage)]);
  // With a session the start ends at the home page, else at the login page: its code is read while there is time.
  if (await StorageUtils.get(TOKEN).catch(() => null)) fetchAfterStart();
  else require('@/screens/account/login/Login');
  void getLocaleUserList();
  await attempt(updateAppStore);
}

/** What the first request and the first page need. It needs no navigator, and begins before the first page is drawn. */
export const prepared = prepare();
