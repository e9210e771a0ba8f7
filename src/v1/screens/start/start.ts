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
import {
  checkTokenV1,
  getAppDownloadInfo,
  getLanguageMessage,
  getServiceEnv,
  START_TIMEOUT,
} from '../../api/loginApiV1';
import { commonV1Thunks } from '../../core/commonV1Thunks';
import { failureText } from '../../core/failureText';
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
  const { status, body } = await exchange(address, { method: 'GET', headers: {}, timeout: START_TIMEOUT });
  if (status !== UNDER_MAINTENANCE) return undefined;
  const message = body?.msg ?? body ?? '';
  return typeof message === 'object' ? '' : String(message);
}

async function chooseSite(): Promise<void> {
  const site = (await getStorage<string>('currentSite')) || (await getServiceEnv());
  if (site) store.dispatch(simpleActions.setCurrentSite(site));
}

/** The server's texts go before the client's own. */
async function loadServerTexts(): Promise<void> {
  const { locale } = store.getState().app;
  const texts = Object.entries((await getLanguageMessage()) ?? {});
  for (const language of Object.keys(languageMapV1)) {
    engine.addResourceBundle(language, Object.fromEntries(texts.map(([key, text]) => [key, text?.[language]])));
  }
  await switchLanguage(locale);
}

/** Whether the user is to be told of a newer version. */
async function findUpdate(): Promise<boolean> {
  const downloadUrl = await getAppDownloadInfo({ appid: build.APP_ID });
  store.dispatch(caseReducer.updateState({ lastVersion: latestVersion(downloadUrl), downloadUrl }));
  return isUpdateDue(downloadUrl);
}

/** The token of the stored session; the server rejects one that it no longer knows. */
async function findSession(): Promise<string | null | undefined> {
  const token = await getStorage<string>('token');
  if (token) await checkTokenV1({ token });
  return token;
}

/** What fails is left out. */
const attempt = <Result>(step: () => Promise<Result>): Promise<Result | undefined> =>
  step().catch((failure) => {
    log.warn('The start goes on without an answer:', failureText(failure));
    return undefined;
  });

/** Shows the first page of the legacy interface. Whoever has left meanwhile is not called back. */
export async function start(isInFront: () => boolean): Promise<void> {
  await networkIsThere();
  const message = await maintenanceMessage();
  if (message !== undefined) {
    if (isInFront()) replacePage('/pages/serverError', { msg: message });
    return;
  }
  store.dispatch(simpleActions.setLocale(store.getState().app.locale));
  // All others ask the server of the site.
  await attempt(chooseSite);
  const [isUpdateFound, token] = await Promise.all([
    attempt(findUpdate),
    attempt(findSession),
    attempt(loadServerTexts),
    store.dispatch(commonV1Thunks.getNotify()),
  ]);
  if (isUpdateFound && isInFront()) await offerUpdate();
  if (!isInFront()) return;
  if (token && (await restoreSession(token))) await enterV1(false);
  else resetTo('/pages/login');
}
