import { ByteUtil } from '../protocol/ByteUtil';

/** Why a request has no answer. */
export type LinkProblem = 'no answer' | 'lost' | 'cancelled';

export class LinkError extends Error {
  constructor(readonly problem: LinkProblem) {
    super(problem);
  }
}

/** The way to a device. The link fills in the two handlers. */
export interface Transport {
  /** Opens the way if need be. */
  send(bytes: Uint8Array): void;
  onBytes: (bytes: Uint8Array) => void;
  /** The way is gone, or could not be opened. */
  onLost: () => void;
  /** Makes sure that nothing sent before can still be answered, where there is a means to. */
  reset?(): void;
}

export interface RequestOptions {
  /** In ms, from the moment of sending. */
  timeout?: number;
  signal?: AbortSignal;
  /** How long to wait for more, in ms, once an answer has begun whose length cannot be told. */
  gather?: number;
}

interface Request {
  frame: Uint8Array;
  timeout: number;
  gather: number;
  find(received: Uint8Array): unknown;
  resolve(answer: unknown): void;
  reject(error: LinkError): void;
  isGivenUp?: boolean;
}

const usualTimeout = 10_000;
const lateAnswerWait = 3000;
const longestReply = 255;

/**
 * One device at the other end, which answers one request at a time. An answer does not tell which request it belongs
 * to, so after a request that was given up the link waits until its answer has come or can no longer come.
 */
export class DeviceLink {
  private readonly waiting: Request[] = [];
  private current?: Request;
  private received: Uint8Array = new Uint8Array();
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly transport: Transport) {
    transport.onBytes = (bytes) => this.take(bytes);
    transport.onLost = () => this.lose();
  }

  /** Sends a frame when its turn has come. `find` looks for the answer in the bytes that have arrived since. */
  request<Answer>(
    frame: Uint8Array,
    find: (received: Uint8Array) => Answer | undefined,
    { timeout = usualTimeout, signal, gather = 0 }: RequestOptions = {},
  ): Promise<Answer> {
    return new Promise((resolve, reject) => {
      const request: Request = { frame, timeout, gather, find, resolve: resolve as Request['resolve'], reject };
      if (signal?.aborted) return reject(new LinkError('cancelled'));
      signal?.addEventListener('abort', () => this.giveUp(request, 'cancelled'), { once: true });
      this.waiting.push(request);
      return this.next();
    });
  }

  private next(): void {
    if (this.current) return;
    const request = this.waiting.shift();
    if (!request) return;
    this.current = request;
    this.received = new Uint8Array();
    this.wait(request.timeout, () => this.giveUp(request, 'no answer'));
    this.transport.send(request.frame);
  }

  private take(bytes: Uint8Array): void {
    const request = this.current;
    if (!request) return;
    this.received = this.received.length ? new ByteUtil().concatTypedArrays(this.received, bytes) : bytes;
    const answer = request.find(this.received);
    if (answer === undefined) {
      this.received = this.received.slice(-longestReply);
    } else if (request.gather) {
      this.wait(request.gather, () => this.finish(request.find(this.received)));
    } else {
      this.finish(answer);
    }
  }

  private finish(answer: unknown): void {
    this.current?.resolve(answer);
    this.free();
  }

  /** Whoever asked hears of it at once, also when the link itself has to wait on. */
  private giveUp(request: Request, problem: LinkProblem): void {
    if (request.isGivenUp) return;
    request.isGivenUp = true;
    request.reject(new LinkError(problem));
    if (request === this.current) {
      this.wait(lateAnswerWait, () => {
        this.transport.reset?.();
        this.free();
      });
    } else if (this.waiting.includes(request)) {
      this.waiting.splice(this.waiting.indexOf(request), 1);
    }
  }

  private lose(): void {
    this.current?.reject(new LinkError('lost'));
    this.free();
  }

  private free(): void {
    clearTimeout(this.timer);
    this.current = undefined;
    this.next();
  }

  private wait(time: number, then: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, time);
  }
}
