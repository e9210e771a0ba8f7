export interface Reply {
  /** The HTTP status; 0 when no answer came in time. */
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: whatever the server sent
  body: any;
  message: string;
  /** The time ran out. */
  isLate?: boolean;
}

export interface ExchangeOptions {
  method: string;
  headers: Record<string, string>;
  /** Sent as JSON, a form as multipart data. */
  data?: unknown;
  timeout: number;
  signal?: AbortSignal;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function send(request: XMLHttpRequest, data: unknown): void {
  if (data === undefined || data === null || data instanceof FormData) {
    // A form's content type is the platform's to write: it alone knows the boundary between the parts.
    request.send(data as FormData);
  } else {
    request.setRequestHeader('Content-Type', 'application/json;charset=utf-8');
    request.send(JSON.stringify(data));
  }
}

/**
 * One request and its reply. Never rejects: a request without an answer gives the status 0.
 * Not built on `fetch`, because that of the phones can't send picked files.
 */
export function exchange(address: string, { method, headers, data, timeout, signal }: ExchangeOptions): Promise<Reply> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    const cancel = () => request.abort();
    const fail = ({ type }: { type: string }) =>
      resolve({ status: 0, body: undefined, message: `No answer (${type})`, isLate: type === 'timeout' });

    request.onload = () => {
      const { status, responseText } = request;
      resolve({ status, body: parse(responseText), message: `The server answered with status ${status}` });
    };
    request.onerror = fail;
    request.ontimeout = fail;
    request.onabort = fail;
    request.onloadend = () => signal?.removeEventListener('abort', cancel);
    signal?.addEventListener('abort', cancel);

    request.open(method.toUpperCase(), address);
    request.timeout = timeout;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    send(request, data);
    if (signal?.aborted) cancel();
  });
}
