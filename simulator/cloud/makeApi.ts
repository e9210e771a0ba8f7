/*
 * Turns a set of route tables into an HTTP request handler that wraps results and errors in the
 * dialect's envelope. A request passes from preflight handling through body reading, the optional
 * delay and any staged failure to the route's handler. The `Cloud` object is handed in with each
 * request and holds the shared state, including the staged failures, which are used up as requests
 * match them. Errors raised while a route is answered become envelopes sent with HTTP status 200;
 * other statuses come from a staged `status` or the preflight answer.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Plant } from '../plant/Plant';
import { CloudError, loginExpired, refused } from './CloudError';
import type { Relay } from './Relay';
import { type Call, makeRouter, type Routes } from './router';
import type { Session } from './Session';

/** What a test may ask of a path that contains `path`: an error status, a failed envelope, or another body. */
export interface Failure {
  path: string;
  /**
   * How many matching requests the failure applies to; left out, it stays in force.
   */
  times?: number;
  /**
   * Takes precedence over `code` and `body`: the raw `description`, or an empty object, is then
   * sent without an envelope.
   */
  status?: number;
  code?: string;
  description?: string;
  /** In place of the true one. */
  body?: unknown;
}

export interface Cloud {
  plant: Plant;
  session: Session;
  relay: Relay;
  delay: number;
  failures: Failure[];
  /** Paths that were asked for and are not simulated; each is printed once. */
  unknownPaths: Set<string>;
  print: (text: string) => void;
}

/** In what the clouds of the two interfaces differ. */
interface Dialect {
  areas: Routes[];
  tokenHeader: string;
  /** What a page of another host may send. */
  allowedHeaders: string;
  success(body: unknown): object;
  failure(error: CloudError): object;
}

const sizeLimit = 20_000_000;

/** Answers requests of one API; `url` comes without the API's own prefix. */
export function makeApi({ areas, tokenHeader, allowedHeaders, success, failure: failed }: Dialect) {
  const findRoute = makeRouter(areas);
  // Sent with staged errors and preflight answers too, since a browser page of another origin
  // could not read the response without them.
  const headers = {
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE, OPTIONS',
    'Access-Control-Allow-Headers': allowedHeaders,
    'Access-Control-Max-Age': '86400',
  };

  function handle(cloud: Cloud, request: IncomingMessage, url: URL, body: unknown): unknown {
    const { plant, session, relay, print, unknownPaths } = cloud;
    // The route is looked up before the login is checked, so an unknown path is reported as such
    // even to a caller without a token.
    const route = findRoute(request.method ?? 'GET', url.pathname);
    if (!route) {
      const name = `${request.method} ${url.pathname}`;
      if (!unknownPaths.has(name)) print(`Not simulated: ${name}`);
      unknownPaths.add(name);
      throw new CloudError('error.10501', `The simulator does not know ${name}`);
    }
    const accountId = session.accountId(request.headers[tokenHeader]);
    const account = plant.accounts.find(({ id }) => id === accountId);
    // An id without a matching account counts as an expired login, which also covers an account
    // deleted in the meantime. Demo accounts pass this check but are refused on the change routes.
    if (route.access !== 'open' && !account) throw loginExpired();
    if (route.access === 'change' && account?.roleType === 'DEMO') throw refused();
    // A query name given several times is joined with commas: `?id=1&id=2` reaches the handler as
    // `id: '1,2'`.
    return route.handler({
      plant,
      session,
      relay,
      print,
      // Open calls have no account and do not read it.
      account: account as Call['account'],
      params: route.params,
      query: Object.fromEntries(
        [...url.searchParams.keys()].map((name) => [name, url.searchParams.getAll(name).join()]),
      ),
      body,
      headers: request.headers,
    });
  }

  async function answer(cloud: Cloud, request: IncomingMessage, url: URL, body: unknown, failure?: Failure) {
    // Tests for the key and not its value, so a test can stage `null` or another falsy body. The
    // handler does not run in this case.
    if (failure && 'body' in failure) return success(failure.body);
    try {
      if (failure) {
        throw new CloudError(failure.code ?? 'error.10500', failure.description ?? 'The service is disturbed');
      }
      // The await has to stay inside the try, or a rejection from an async handler would escape
      // the catch. A handler that returns nothing yields `null` as its body.
      return success((await handle(cloud, request, url, body)) ?? null);
    } catch (error) {
      // A `CloudError` is an intended answer and goes out as it is. Anything else is printed with
      // its stack, while the client gets a general failure.
      if (error instanceof CloudError) return failed(error);
      cloud.print(`${request.method} ${url.pathname} failed: ${(error as Error).stack}`);
      return failed(new CloudError('error.10500', 'The simulator has a fault'));
    }
  }

  return async (cloud: Cloud, request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> => {
    if (request.method === 'OPTIONS') {
      response.writeHead(204, headers).end();
      return;
    }
    const body = await readBody(request);
    if (cloud.delay > 0) await new Promise((resolve) => setTimeout(resolve, cloud.delay));
    const failure = takeFailure(cloud, url.pathname);
    if (failure?.status) {
      const text = failure.description ?? '{}';
      response.writeHead(failure.status, { ...headers, 'Content-Type': 'application/json' }).end(text);
      return;
    }
    const envelope = await answer(cloud, request, url, body, failure);
    response
      .writeHead(200, { ...headers, 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' })
      .end(JSON.stringify(envelope));
  };
}

function takeFailure(cloud: Cloud, path: string): Failure | undefined {
  const failure = cloud.failures.find(({ path: part }) => path.includes(part));
  // The first match in list order wins. With `times: 2`, the first request lowers it to 1, the
  // second lowers it to 0 and removes the entry, yet still receives the failure.
  if (failure?.times !== undefined && --failure.times <= 0) cloud.failures.splice(cloud.failures.indexOf(failure), 1);
  return failure;
}

/** JSON, form data, or nothing. */
async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > sizeLimit) throw new Error('The request is too large');
    parts.push(part);
  }
  // Returning early matters for calls without a body, because `JSON.parse` throws on empty text.
  if (size === 0) return undefined;
  const content = Buffer.concat(parts);
  const type = request.headers['content-type'] ?? '';
  // `Response` does the multipart parsing; it needs the original content type because that carries
  // the boundary between the parts.
  if (type.startsWith('multipart/')) return new Response(content, { headers: { 'Content-Type': type } }).formData();
  return JSON.parse(content.toString());
}
