import { ByteUtil } from '../protocol/ByteUtil';
import { CommandRequest } from '../protocol/CommandRequest';
import { type Reply, replyTo } from './replyTo';

/** Why a request has no answer. "changed": another device is there now, which has not been asked. */
export type LinkProblem = 'no answer' | 'lost' | 'cancelled' | 'changed';

export class LinkError extends Error {
  constructor(readonly problem: LinkProblem) {
    super(problem);
  }
}

/** The way to a device. The link fills in the two handlers. */
export interface Transport {
  /** Opens the way if need be. Rejects when the bytes may not have got there. */
  send(bytes: Uint8Array): Promise<void> | void;
  /** Ends the connection and resolves when `send` may use a new one, or when there is none to be had. */
  renew(): Promise<void> | void;
  /** Whether the next frame opens a new connection: no late answer comes over it, but another device may be there. */
  isNew?(): boolean;
  /** Whether requests are meant for the device with this serial number. */
  accepts?(serial: string): boolean;
  onBytes: (bytes: Uint8Array) => void;
  /** The way is gone, or could not be opened. */
  onLost: () => void;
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
  gather: number | ((received: Uint8Array) => number);
  find(received: Uint8Array): unknown;
  settle(answer: unknown, problem?: LinkProblem): void;
  /** What has to follow its answer at once. */
  next?(): Request | undefined;
}

const usualTimeout = 10_000;
const lateAnswerWait = 3000;
const flushTimeout = 3000;
/** The data that were asked for may follow so long after a late refusal. */
const behindRefusal = 1000;
/** An answer that has not come after this time is taken to be lost. */
const latestAnswer = 30_000;
const longestReply = 255;
/** In bytes. Whoever goes on talking beyond that has said enough. */
const longestText = 65_536;
/** What came while the app rested is there so long after its timers. */
const wakingTime = 1000;

/** In ms. Unlike the time of the day it is never set back. */
const now = () => performance.now();

/** Reads that every device answers and that change nothing, each of another length; the first is the serial number. */
const flushes = [
  { address: 10000, count: 8 },
  { address: 10011, count: 4 },
  { address: 10011, count: 2 },
  ...[7, 6, 5, 3, 1].map((count) => ({ address: 10000, count })),
];
/** Where a datalogger keeps its own serial number, which it tells without an inverter, too. */
const dataloggerSerial = 60000;

/**
 * One device at the other end, which answers one request after the other. An answer does not tell which request it
 * belongs to: once one may still be on its way that nobody awaits, the next request has to wait until a harmless read
 * of another length has been answered, for whatever was to come before it has then come. The same read finds out who is
 * there after a lost connection.
 */
export class DeviceLink {
  private waiting: Request[] = [];
  private current?: Request;
  private free = (_problem?: LinkProblem) => {};
  private received: Uint8Array = new Uint8Array();
  private timer?: ReturnType<typeof setTimeout>;
  private isWorking = false;
  private isClean = true;
  /** When reads were given up whose answers may still come, by the number of registers. */
  private readonly unanswered = new Map<number, number>();

  constructor(private readonly transport: Transport) {
    transport.onBytes = (bytes) => this.take(bytes);
    transport.onLost = () => {
      this.isClean = false;
      this.finish(undefined, 'lost');
    };
  }

  /** Sends a frame when its turn has come. `find` looks for the answer in the bytes that have arrived since. */
  request<Answer>(
    frame: Uint8Array,
    find: (received: Uint8Array) => Answer | undefined,
    { timeout = usualTimeout, signal, gather = 0 }: RequestOptions = {},
  ): Promise<Answer> {
    return new Promise((resolve, reject) => {
      if (signal?.aborted) return reject(new LinkError('cancelled'));
      const cancel = () => this.cancel(request);
      const settle = (answer: unknown, problem?: LinkProblem) => {
        signal?.removeEventListener('abort', cancel);
        if (problem) reject(new LinkError(problem));
        else resolve(answer as Answer);
      };
      const request: Request = { frame, timeout, gather, find, settle };
      signal?.addEventListener('abort', cancel);
      this.waiting.push(request);
      return void this.work();
    });
  }

  /**
   * Sends frames one after the other, each after an answer to the one before: over one connection and with nothing else
   * in between. Tells how many have been answered.
   */
  requestAll(
    frames: readonly Uint8Array[],
    onAnswer: (count: number) => void,
    { timeout = usualTimeout, gather = 0 }: Pick<RequestOptions, 'timeout' | 'gather'> = {},
  ): Promise<void> {
    return new Promise((resolve, reject) => {
      let longest = 0;
      const requestOf = (index: number): Request => ({
        frame: frames[index],
        timeout,
        // All answers are alike: a shorter one is still on its way.
        gather: ({ length }) => (length < longest || !longest ? gather : 0),
        find: (received) => received,
        settle(answer, problem) {
          if (problem) return reject(new LinkError(problem));
          longest = Math.max(longest, (answer as Uint8Array).length);
          onAnswer(index + 1);
          if (index === frames.length - 1) resolve();
        },
        next: () => (index < frames.length - 1 ? requestOf(index + 1) : undefined),
      });
      this.waiting.push(requestOf(0));
      void this.work();
    });
  }

  /** Cancels all requests, since the connection ends by our own will. */
  end(): void {
    const requests = this.waiting.splice(0);
    this.finish(undefined, 'cancelled');
    for (const request of requests) request.settle(undefined, 'cancelled');
  }

  private async work(): Promise<void> {
    if (this.isWorking) return;
    this.isWorking = true;
    while (this.waiting.length) {
      if (!this.isClean) await this.clean();
      else {
        let request = this.waiting.shift();
        while (request && !(await this.exchange(request))) request = request.next?.();
      }
    }
    this.isWorking = false;
  }

  /** Without success nobody is left waiting. */
  private async clean(): Promise<void> {
    let problem = await this.flush();
    if (problem === 'no answer' && this.waiting.length) {
      await this.transport.renew();
      problem = await this.flush(this.transport.isNew?.() ? undefined : 'renewal');
    }
    if (!problem || problem === 'cancelled') return;
    for (const request of this.waiting.splice(0)) request.settle(undefined, problem);
  }

  /**
   * Only data are an answer: a refusal could be meant for any read before. It may come from a datalogger without its
   * inverter, though, which is then asked for its own number. Inverters without a datalogger don't have that one.
   */
  private async flush(after?: 'renewal' | 'refusal'): Promise<LinkProblem | undefined> {
    const isNew = this.transport.isNew?.() ?? false;
    if (isNew) this.unanswered.clear();
    const givenUp = ({ count }: { count: number }) => this.unanswered.get(count) ?? Number.NEGATIVE_INFINITY;
    const unlike = flushes.reduce((best, each) => (givenUp(each) < givenUp(best) ? each : best));
    const pause = givenUp(unlike) + latestAnswer - now();
    if (pause > 0) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      // Meanwhile everybody may have left, or the connection have been lost.
      return this.waiting.length ? this.flush(after) : 'cancelled';
    }
    const { address, count } = unlike;
    const frame = new CommandRequest().rtu03(after === 'refusal' ? dataloggerSerial : address, count);
    const dataIn = replyTo(frame, false);
    const refusalIn = replyTo(frame);
    const find = (received: Uint8Array) => dataIn(received) ?? (after === 'renewal' ? refusalIn(received) : undefined);
    // Whoever goes on talking without them has none.
    const end = now() + flushTimeout;
    const gather = (received: Uint8Array) => (dataIn(received) || now() > end ? 0 : behindRefusal);
    // Whoever refuses is there, but may be slow.
    const timeout = after === 'refusal' ? usualTimeout : flushTimeout;
    let reply: Reply | undefined;
    const settle = (answer: unknown) => {
      reply = answer as Reply | undefined;
    };
    let problem = await this.exchange({ frame, find, timeout, gather, settle });
    if (reply && 'refused' in reply) {
      this.unanswered.set(count, now());
      return this.flush('refusal');
    }
    const serial = reply ? String.fromCharCode(...reply.data) : '';
    if (isNew && !problem && this.transport.accepts?.(serial) === false) problem = 'changed';
    if (!problem) {
      this.isClean = true;
      this.unanswered.clear();
    } else if (isNew) {
      // Nothing else is asked before it is known who answers.
      await this.transport.renew();
    }
    return problem;
  }

  /** Resolves when the next frame may be sent, with what has kept the answer away. */
  private exchange(request: Request): Promise<LinkProblem | undefined> {
    return new Promise((free) => {
      this.free = free;
      this.current = request;
      this.received = new Uint8Array();
      this.wait(request.timeout, () => this.finish(undefined, 'no answer'));
      this.transport.send(request.frame)?.catch(() => {
        if (this.current === request) this.finish(undefined, 'lost');
      });
    });
  }

  private take(bytes: Uint8Array): void {
    const request = this.current;
    if (!request) {
      this.isClean = false;
      return;
    }
    this.received = this.received.length ? new ByteUtil().concatTypedArrays(this.received, bytes) : bytes;
    const answer = request.find(this.received);
    if (answer === undefined) {
      this.received = this.received.slice(-longestReply);
      return;
    }
    const { gather } = request;
    const more = typeof gather === 'number' ? gather : gather(this.received);
    if (more && this.received.length < longestText) this.wait(more, () => this.finish(request.find(this.received)));
    else this.finish(answer);
  }

  private finish(answer: unknown, problem?: LinkProblem): void {
    const request = this.current;
    if (!request) return;
    clearTimeout(this.timer);
    this.current = undefined;
    if (problem) {
      this.isClean = false;
      const [, code, , , , count] = request.frame;
      if (code === 0x03) this.unanswered.set(count, now());
    }
    request.settle(answer, problem);
    this.free(problem);
  }

  /** Whoever asked hears of it at once; the link still waits for the answer a while. */
  private cancel(request: Request): void {
    request.settle(undefined, 'cancelled');
    if (request === this.current) this.wait(lateAnswerWait, () => this.finish(undefined, 'no answer'));
    else this.waiting = this.waiting.filter((each) => each !== request);
  }

  private wait(time: number, then: () => void): void {
    clearTimeout(this.timer);
    const end = now() + time;
    this.timer = setTimeout(() => (now() > end + wakingTime ? this.wait(wakingTime, then) : then()), time);
  }
}
