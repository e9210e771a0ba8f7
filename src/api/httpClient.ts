import { pause } from '@/core/fetch/pause';
import { isAskedQuietly } from '@/core/fetch/quietly';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { currentRouteName, openSession, pagesAtDevice } from '@/core/navigation/rootNavigation';
import { endSession } from '@/core/session/endSession';
import { presses } from '@/core/session/presses';
import type { TextKey } from '@/i18n/dictionary';
import { createLog } from '@/platform/log';
import { hideNotices, showNotice } from '@/platform/notices';
import { requestUrl } from './apiConstants';
import { CloudError } from './CloudError';
import { exchange, type Reply } from './exchange';
import { type Query, requestAddress } from './requestAddress';
import { requestHeaders, storedToken } from './requestHeaders';

export { getLang } from './requestHeaders';

export interface ApiRequest {
  /** Path below the base address; it may hold a query of its own. */
  url: string;
  method?: 'get' | 'post' | 'put' | 'delete';
  /**
   * Query parameters. Two of them also steer how a refusal is shown: `notShowError` keeps it silent, `placement` says
   * where on the screen it appears.
   */
  params?: Query;
  /** A record or list, sent as JSON, or a form. */
  data?: unknown;
  headers?: Record<string, string>;
  timeout?: number;
  /**
   * How often the request is repeated when it fails on the way. 0 for whatever creates, sends, starts or deletes
   * something, since it may have arrived all the same, and for what is asked again within 5 s anyway.
   */
  retry?: number;
  retryDelay?: number;
  /** Whoever asks tells the user himself when no answer of the cloud comes, and what that means. */
  tellsLoss?: boolean;
  signal?: AbortSignal;
}

/** How long to wait for a reply. */
export type Patience = Pick<ApiRequest, 'timeout' | 'retry'>;

/** What the service answers in place of a result. */
interface Refusal {
  info?: { code?: string; description?: string } | null;
}

const log = createLog('cloud');

const EXPIRED_LOGIN = 'error.10004';
/** The service is being worked on; the reply is the message for the user. */
const UNDER_MAINTENANCE = 210;

const statusTexts: Record<number, TextKey | undefined> = {
  301: 'cloud.moved',
  400: 'cloud.badRequest',
  401: 'cloud.noRight',
  403: 'cloud.forbidden',
  404: 'cloud.notFound',
  500: 'cloud.serverError',
  501: 'cloud.notSupported',
  502: 'base.nework_error',
  503: 'cloud.serverError',
  504: 'base.nework_error',
};

let baseUrl = requestUrl;

export function setBaseUrl(address: string): void {
  baseUrl = address;
  log.info('Base address:', address);
}

/** Shows a text at most once in 10 s, so that a burst of failures gives one notice, and again after each press. */
function rareNotice(show: (text: string) => void): (text: string) => void {
  let toldAfter: number | undefined;
  let opening: ReturnType<typeof setTimeout>;
  return (text) => {
    if (toldAfter === presses.count) return;
    toldAfter = presses.count;
    show(text);
    clearTimeout(opening);
    opening = setTimeout(() => {
      toldAfter = undefined;
    }, 10_000);
  };
}

const showExpiry = rareNotice((text) => {
  hideNotices();
  showNotice(text);
});
const showNetworkError = rareNotice((text) => showNotice(text));

function failureOf({ status, body, message, isLate }: Reply): CloudError {
  if (status === 0) return new CloudError(isLate ? 'no answer' : 'no network');
  if (status >= 300) {
    const key = statusTexts[status];
    return new CloudError('disturbed', key ? i18nFormat(key) : (body?.msg ?? message));
  }
  // Without `info` it is no reply of the service, but that of a hotel's login page, say.
  const { info }: Refusal = body ?? {};
  if (!info) return new CloudError('unreadable');
  return new CloudError(info.code === EXPIRED_LOGIN ? 'login expired' : 'refused', info.description);
}

/** Tells what the cloud answered in place of a result. A session that it has ended also ends here. */
function tellRefusal({ problem, message }: CloudError, { placement, notShowError }: Query, token: string): void {
  if (problem === 'login expired') {
    showExpiry(message);
    // Without a token there was no session that could have ended.
    setTimeout(async () => {
      if (token && (await storedToken()) === token) endSession();
    }, 1000);
  } else if (placement) {
    showNotice(message, { placement: placement as 'top', marginTop: 80 });
  } else if (!notShowError) {
    showNotice(message);
  }
}

/** The press after which the user was last told of a disturbance. */
let toldAfter: number | undefined;

/**
 * Tells that the cloud can't be reached or has a fault; the login page does so itself, and at a device nobody waits for
 * it. Nor does anybody want to know it again and again of what a page asks for by itself.
 */
function tellDisturbance({ problem, message }: CloudError, status: number, isQuiet: boolean): void {
  if (pagesAtDevice().length || (isQuiet && toldAfter === presses.count)) return;
  toldAfter = presses.count;
  const isLate = problem === 'no answer';
  const text = isLate
    ? message
    : i18nFormat(statusTexts[status] ?? (status ? 'cloud.serverError' : 'base.nework_error'));
  const route = currentRouteName();
  if (route && route !== 'login') showNetworkError(text);
  // The start goes on without a slow cloud, so nobody has to know of it.
  else if (!route && !isLate) showNotice(text);
}

/** Sends a request to the cloud and gives the body of its reply. It rejects with a `CloudError`, of which the user knows. */
export default async function apiRequest<Body = unknown>(request: ApiRequest): Promise<Body> {
  const {
    url,
    method = 'get',
    params = {},
    data,
    timeout = 50_000,
    retry = 3,
    retryDelay = 1000,
    tellsLoss,
    signal,
  } = request;
  const isQuiet = isAskedQuietly(signal);
  const address = requestAddress(baseUrl, url, params);
  const server = baseUrl;
  const token = await storedToken();
  /** Whoever has logged in since, or chosen another server, gets nothing that belongs to the session before. */
  const failIfOver = async () => {
    const isOver = signal?.aborted || server !== baseUrl || (await storedToken()) !== token;
    if (isOver) throw new CloudError('cancelled');
  };

  for (let repeats = 0; ; repeats++) {
    const headers = { ...request.headers, ...(await requestHeaders(token)) };
    const reply = await exchange(address, { method, headers, data, timeout, signal });
    await failIfOver();
    if (reply.status === 200 && reply.body?.successful === true) return reply.body.body;

    const failure = failureOf(reply);
    // Neither query nor body nor mail address nor serial number: they tell passwords, names and the like.
    const path = url.split('?')[0].replace(/[^/]*(%40|\d{4})[^/]*/g, '…');
    log.warn(`${method} ${path}: ${reply.status} ${failure.problem}, ${failure.message}`);
    const isTold = !tellsLoss || !failure.mayHaveArrived;
    if (isTold && reply.status === 200) tellRefusal(failure, isQuiet ? { notShowError: true } : params, token);
    if (reply.status === UNDER_MAINTENANCE && reply.body && typeof reply.body === 'string') {
      openSession('/screens/serverError', { msg: reply.body });
    }
    if (reply.status >= 200 && reply.status < 300) throw failure;
    if (isTold) tellDisturbance(failure, reply.status, isQuiet);
    if (repeats >= retry) throw failure;
    await pause(retryDelay);
    await failIfOver();
  }
}

type Headers = ApiRequest['headers'];

export const BV_Get = <Body = unknown>(url: string, params?: Query, headers?: Headers) =>
  apiRequest<Body>({ url, params, headers });

export const BV_Post = <Body = unknown>(url: string, data?: unknown, params?: Query, headers?: Headers) =>
  apiRequest<Body>({ url, method: 'post', data, params, headers });

export const BV_Put = <Body = unknown>(url: string, data?: unknown, params?: Query, headers?: Headers) =>
  apiRequest<Body>({ url, method: 'put', data, params, headers });

export const BV_Delete = <Body = unknown>(url: string, params?: Query, headers?: Headers) =>
  apiRequest<Body>({ url, method: 'delete', params, headers });
