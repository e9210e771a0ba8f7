import { i18nFormat } from '@/core/i18n/i18nCore';
import { currentRouteName, navigate } from '@/core/navigation/rootNavigation';
import { StorageUtils, TOKEN } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import { hideNotices, showNotice } from '@/platform/notices';
import { requestUrl } from './apiConstants';
import { exchange, type Reply } from './exchange';
import { type Query, requestAddress } from './requestAddress';
import { requestHeaders, storedToken } from './requestHeaders';

export { getLang } from './requestHeaders';

const log = createLog('httpClient');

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
  signal?: AbortSignal;
}

interface ReplyEnvelope {
  successful?: boolean;
  body?: unknown;
  info?: { code?: string; description?: string } | null;
}

const EXPIRED_LOGIN = 'error.10004';
const ERROR_WITH_INFO = 'error.40011';
/** The relay of device commands reads the reason of a refusal from the whole envelope. */
const COMMAND_PATHS = ['/iot/direct/recvCmdResult', '/iot/direct/sendCmd'];

const statusTexts: Record<number, string | undefined> = {
  301: '资源(网页等)被永久转移到其它URL',
  400: '请求参数错误',
  401: '权限不足, 请重新登录',
  403: '服务器拒绝本次访问',
  404: '请求资源未找到',
  500: '内部服务器错误',
  501: '服务器不支持该请求中使用的方法',
};

let baseUrl = requestUrl;

export function setBaseUrl(address: string): void {
  baseUrl = address;
  log.info('Base address:', address);
}

const networkError = () => i18nFormat('base.nework_error');

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Shows a text at most once in 10 s, so that a burst of failures gives one notice. */
function rareNotice(show: (text: string) => void): (text: string) => void {
  let isOpen = true;
  return (text) => {
    if (!isOpen) return;
    isOpen = false;
    show(text);
    setTimeout(() => {
      isOpen = true;
    }, 10_000);
  };
}

const showExpiry = rareNotice((text) => {
  hideNotices();
  showNotice(text);
});
const showNetworkError = rareNotice((text) => showNotice(text));

/** Ends the session that a refused request belonged to, unless another one has begun since. */
async function endSession(token: string): Promise<void> {
  if ((await storedToken()) !== token) return;
  await StorageUtils.remove(TOKEN);
  navigate('login', {});
}

function showRefusal(description: string, { placement, notShowError }: Query): void {
  if (placement) showNotice(description, { placement: placement as 'top', marginTop: 80 });
  else if (!notShowError) showNotice(description);
}

/** The body of a successful envelope; anything else is shown to the user and thrown. */
function readEnvelope(envelope: ReplyEnvelope | undefined, request: ApiRequest, token: string): unknown {
  if (envelope?.successful === true) return envelope.body;

  // Without `info` it is no reply of the service, but that of a hotel's login page, say.
  const info = envelope?.info ?? {};
  const description = info.description || networkError();
  if (info.code === EXPIRED_LOGIN) {
    showExpiry(description);
    setTimeout(() => void endSession(token), 1000);
  } else {
    showRefusal(description, request.params ?? {});
  }

  if (info.code === ERROR_WITH_INFO) throw info;
  if (envelope?.info && COMMAND_PATHS.some((path) => request.url.includes(path))) throw envelope;
  throw description;
}

function reportFailure({ method = 'get', url }: ApiRequest, { status, message }: Reply): void {
  const route = currentRouteName();
  // Neither query nor body: they hold passwords, addresses and the like.
  log.warn(`${method} ${url.split('?')[0]} failed on "${route}": ${status} ${message}`);
  // The first requests are sent before there is any page.
  if (!route) showNotice(networkError());
  else if (route !== 'login') showNetworkError(networkError());
}

function failureOf({ status, body, message }: Reply): { type: 'warning' | 'error'; msg: string } {
  if (status === 0) return { type: 'warning', msg: networkError() };
  if (status === 502 || status === 504) return { type: 'error', msg: networkError() };
  return { type: 'error', msg: statusTexts[status] ?? body?.msg ?? message };
}

/**
 * Sends a request to the cloud and gives the body of its reply. A refusal is shown to the user here; `failureText`
 * reads the text from whatever this rejects with.
 */
export default async function apiRequest<Body = unknown>(request: ApiRequest): Promise<Body> {
  const { url, method = 'get', params, data, timeout = 50_000, retry = 3, retryDelay = 1000, signal } = request;
  for (let repeats = 0; ; repeats++) {
    const headers = await requestHeaders();
    const reply = await exchange(requestAddress(baseUrl, url, params), {
      method,
      headers: { ...request.headers, ...headers },
      data,
      timeout,
      signal,
    });
    if (signal?.aborted) throw new Error('The request was cancelled');
    if (reply.status === 200) return readEnvelope(reply.body, request, headers.token) as Body;
    if (reply.status > 200 && reply.status < 300) throw reply;
    reportFailure(request, reply);
    if (repeats >= retry) throw failureOf(reply);
    await pause(retryDelay);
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
