import { type OutgoingHttpHeaders, request } from 'node:http';
import { DeviceEventEmitter, Platform } from 'react-native';
import { outside, phone } from './outside';

interface Query {
  method: string;
  url: string;
  headers: OutgoingHttpHeaders;
  body?: string | Buffer;
}

export interface Reply {
  status: number;
  headers: OutgoingHttpHeaders;
  body: Buffer;
}

/** Sends a request, which the simulator answers whatever its host; the returned function ends it. */
export function send({ method, url, headers, body }: Query, done: (error: Error | null, reply?: Reply) => void) {
  if (phone.isBoundToWifi) {
    setTimeout(done, 5, new Error('This Wi-Fi has no internet'));
    return () => {};
  }
  const length = body && { 'content-length': Buffer.byteLength(body) };
  const { pathname, search } = new URL(url);
  const query = request(
    outside().url + pathname + search,
    { agent: false, method, headers: { ...headers, ...length } },
    async (answer) => {
      const chunks: Buffer[] = [];
      for await (const chunk of answer) chunks.push(chunk);
      done(null, { status: answer.statusCode!, headers: answer.headers, body: Buffer.concat(chunks) });
    },
  );
  query.on('error', done);
  query.end(body);
  return () => void query.destroy();
}

interface RequestOptions {
  method: string;
  url: string;
  headers: OutgoingHttpHeaders;
  data?: { string?: string; base64?: string; formData?: object };
  responseType: 'text' | 'base64' | 'blob';
}

const running = new Map<number, () => void>();

function start(id: number, { data, responseType, ...query }: RequestOptions): void {
  const body = data?.string ?? (data?.base64 ? Buffer.from(data.base64, 'base64') : undefined);
  const emit = (name: string, ...event: unknown[]) => DeviceEventEmitter.emit(name, [id, ...event]);
  const stop = send({ ...query, body }, (error, reply) => {
    if (!running.delete(id)) return;
    if (reply) {
      emit('didReceiveNetworkResponse', reply.status, reply.headers, query.url);
      emit('didReceiveNetworkData', reply.body.toString(responseType === 'text' ? 'utf8' : 'base64'));
    }
    emit('didCompleteNetworkResponse', error?.message ?? null, false);
  });
  running.set(id, stop);
}

let requests = 0;

/** What XMLHttpRequest stands on. */
export const Networking = {
  addListener() {},
  removeListeners() {},
  abortRequest(id: number) {
    running.get(id)?.();
    running.delete(id);
  },
  sendRequest:
    Platform.OS === 'ios'
      ? (options: RequestOptions, callback: (id: number) => void) => {
          requests += 1;
          callback(requests);
          start(requests, options);
        }
      : (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data: RequestOptions['data'],
          responseType: RequestOptions['responseType'],
        ) => start(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
};
