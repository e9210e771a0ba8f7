import { Platform } from 'react-native';
import { exchange } from '@/api/exchange';
import { isUpdateDue, latestVersion } from '@/components/update/updateNotice';
import { build } from '@/core/config/build';
import { settings } from '@/core/config/settings';
import engine, { switchLanguage } from '@/core/i18n/i18nCore';
import { replacePage, resetTo } from '@/core/navigation/rootNavigation';
import { caseReducer, simpleActions } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { subscribe } from '@/platform/network';
import { getAppDownloadInfo, getLanguageMessage, getServiceEnv } from '../../api/loginApiV1';
import { commonV1Thunks } from '../../core/commonV1Thunks';
import { languageMapV1 } from '../../core/languageMapV1';
import { enterV1 } from '../../core/loginActionsV1';
import { offerUpdate } from '../../core/offerUpdate';
import { getStorage } from '../../core/storageV1';
import { restoreSession } from './restoreSession';

const log = createLog('start');

const UNDER_MAINTENANCE = 210;

/** On iOS the first start has no network before the user has allowed it. */
const networkIsThere = () =>
  new Promise<void>((resolve) => {
    if (Platform.OS !== 'ios') return resolve();
    const stop = subscribe(({ isConnected, type }) => {
      if (!isConnected || type === 'none') return;
      stop();
      resolve();
    });
  });

/** What the service tells while it is down for maintenance. */
async function maintenanceMessage(): Promise<string | undefined> {
  const address = `${settings.HEARTBEAT_HOST || settings.LEGACY_HOST}/heartBeat`;
  const { status, body } = await exchange(address, { method: 'GET', headers: {}, timeout: 10_000 });
  return status === UNDER_MAINTENANCE ? String(body ?? '') : undefined;
}

async function chooseSite(): Promise<void> {
  const site = (await getStorage<string>('currentSite')) || (await getServiceEnv());
  if (site) store.dispatch(simpleActions.setCurrentSite(site));
}

/** The server's texts go before the client's own. */
async function loadServerTexts(): Promise<void> {
  const { locale } = store.getState().app;
  store.dispatch(simpleActions.setLocale(locale));
  const texts = Object.entries((await getLanguageMessage()) ?? {});
  for (const language of Object.keys(languageMapV1)) {
    engine.addResourceBundle(language, Object.fromEntries(texts.map(([key, text]) => [key, text[language]])));
  }
  await switchLanguage(locale);
}

async function tellOfUpdate(): Promise<void> {
  const downloadUrl = await getAppDownloadInfo({ appid: build.APP_ID });
  store.dispatch(caseReducer.updateState({ lastVersion: latestVersion(downloadUrl), downloadUrl }));
  if (await isUpdateDue(downloadUrl)) await offerUpdate();
}

const steps = {
  chooseSite,
  loadServerTexts,
  readNotice: () => store.dispatch(commonV1Thunks.getNotify()),
  tellOfUpdate,
};

/** Shows the first page of the legacy interface. A step that fails is left out; whoever has left is not called back. */
export async function start(isInFront: () => boolean): Promise<void> {
  await networkIsThere();
  const message = await maintenanceMessage();
  if (message !== undefined) {
    if (isInFront()) replacePage('/pages/serverError', { msg: message });
    return;
  }
  for (const [name, step] of Object.entries(steps)) {
    await step().catch((error: Error) => log.warn(`${name} failed: ${error.message}`));
  }
  const isRestored = await restoreSession();
  if (!isInFront()) return;
  if (isRestored) await enterV1();
  else resetTo('/pages/login');
}
