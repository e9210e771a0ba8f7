import { CloudError } from '@/api/CloudError';
import { exchange, type Reply } from '@/api/exchange';
import { type Query, requestAddress } from '@/api/requestAddress';
import { build } from '@/core/config/build';
import { isAskedQuietly } from '@/core/fetch/quietly';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import { currentRouteName, resetTo } from '@/core/navigation/rootNavigation';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { createLog } from '@/platform/log';
import isTestBuild from '@/theme/isTestBuild';
import { appConfig } from '../brand/appConfig';
import { languageMapV1 } from './languageMapV1';
import { getStorage, removeToken } from './storageV1';
import { requestUrlV1 } from './urlsV1';

const log = createLog('httpClientV1');

export interface RequestV1 {
  /** Path below the API's address. */
  url: string;
  method?: 'GET' | 'POST';
  params?: Query;
  /** A record, sent as JSON, or a form. */
  data?: unknown;
  /** The content type is the transport's to write: for a form only the platform knows it. */
  headers?: Record<string, string>;
  /** Shows the user what went wrong. */
  isShowToast?: boolean;
  /** The call needs a login: without one it is not sent. */
  isInterceptor?: boolean;
  /** Gives a refusal to the caller as a reply. */
  isExternal?: boolean;
  /** Rejects after an expired login or without a network, where others get nothing: for whatever says "saved" next. */
  needsAnswer?: boolean;
  /** For the caller an expired login is an answer: it rejects, nobody is told, and the session is the caller's to end. */
  asksForSession?: boolean;
  timeout?: number;
}

interface ReplyEnvelope {
  code?: string | number;
  msg?: string;
  data?: unknown;
}

const LOGIN = '/pages/login';
const EXPIRED_LOGIN = '3010022';
const NO_NETWORK = 'ERR_NETWORK';
const successCodes: unknown[] = ['200', 200, '1000000'];

type Session = ReturnType<typeof store.getState>['commonV1'];

function requestHeaders({ locale, token }: Session): Record<string, string> {
  return {
    'Accept-Language': `${languageMapV1[locale] ?? locale},${locale};q=0.9`,
    Authorization: token,
    ver: `app-${build.VERSION_NAME}-${build.APP_ID}-${build.APP_NAME}`,
    'Mock-Host': isTestBuild ? appConfig.domain : '',
  };
}

/** Whoever has gone to the current interface, or stands in front of the login page, stays there. */
function showLogin(): void {
  const route = currentRouteName();
  if (isLegacyRoute(route) && route !== LOGIN) resetTo(LOGIN);
}

/** Ends an expired session once, and not when another one has begun. */
async function endSession(token: string): Promise<void> {
  // The current interface keeps its own token under the same key.
  if ((await getStorage('token')) === token) await removeToken();
  if (store.getState().commonV1.token !== token) return;
  store.dispatch(caseReducer.updateState({ token: '' }));
  showLogin();
}

async function expire(token: string): Promise<void> {
  // The check at the start asks before the store holds the session.
  const expired = token || (await getStorage('token'));
  if (expired) setTimeout(() => void endSession(expired), 1500);
}

const loginExpired = (message?: string) =>
  new CloudError('login expired', message || i18nFormat(textKey('logOutTime')));

function withoutAnswer(problem: CloudError, { needsAnswer }: RequestV1): null {
  showToast(problem.message);
  if (needsAnswer) throw problem;
  return null;
}

function fail(problem: CloudError, { isShowToast }: RequestV1): never {
  if (isShowToast) showToast(problem.message);
  throw problem;
}

function readEnvelope({ body }: Reply, request: RequestV1, token: string): unknown {
  const { code, msg, data }: ReplyEnvelope = body ?? {};
  // Networks that want a login of their own, such as a hotel's, answer with their page.
  if (code === undefined) fail(new CloudError('unreadable'), request);
  if (successCodes.includes(code)) return data;
  if (code === EXPIRED_LOGIN) {
    if (request.asksForSession) throw loginExpired(msg);
    void expire(token);
    return withoutAnswer(loginExpired(msg), request);
  }
  if (code === NO_NETWORK) return withoutAnswer(new CloudError('no network'), request);
  if (request.isExternal) return body;
  if (request.isShowToast) showToast(msg || i18nFormat('cloud.serverError'));
  throw body;
}

async function send(given: RequestV1): Promise<unknown> {
  const request = isAskedQuietly() ? { ...given, isShowToast: false } : given;
  const { url, method = 'GET', params, data, headers, timeout = 60_000 } = request;
  const session = store.getState().commonV1;
  if (request.isInterceptor && !session.token) {
    log.info(`${method} ${url.split('?')[0]} needs a login`);
    showLogin();
    throw loginExpired();
  }
  const base = appConfig.site[session.currentSite] || requestUrlV1;
  const reply = await exchange(requestAddress(base, url, params), {
    method,
    headers: { ...headers, ...requestHeaders(session) },
    data,
    timeout,
  });
  // Whoever has logged in or gone to another region since gets nothing that belongs to the session or the region before.
  const { token, currentSite } = store.getState().commonV1;
  if ((session.token && session.token !== token) || session.currentSite !== currentSite) {
    throw new CloudError('cancelled');
  }
  if (reply.status === 200) return readEnvelope(reply, request, session.token);
  if (reply.status > 200 && reply.status < 300) throw reply;
  if (reply.status === 0) fail(new CloudError('no answer', i18nFormat(textKey(NO_NETWORK))), request);
  return fail(new CloudError('disturbed', i18nFormat('cloud.serverError')), request);
}

// What the caller gives counts even when it is undefined: wrappers hand on flags that their own callers may leave out.
const defaults = { isShowToast: true, isInterceptor: true };

/** Gives the reply's data, null after an expired login or without a network. A refusal rejects with the envelope, whose `msg` has the reason. */
export const get = <Data = unknown>(request: RequestV1) => send({ ...defaults, ...request }) as Promise<Data | null>;

export const post = <Data = unknown>(request: RequestV1) =>
  send({ ...defaults, method: 'POST', ...request }) as Promise<Data | null>;
