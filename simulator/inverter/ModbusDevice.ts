import { ByteUtil } from '@/device/protocol/ByteUtil';
import { CRC16 } from '@/device/protocol/CRC16';
import { crcOf } from '@/device/protocol/crcOf';
import type { RegisterBank } from './registerBank';

/** What may go wrong with an answer. */
export type Fault = 'drop' | 'delay' | 'split' | 'join' | 'badCrc' | 'twice' | 'cut';

/** The way back to whoever asked. */
export interface Line {
  send(bytes: Uint8Array): void;
  cut(): void;
}

const pause = 20;
const illegalFunction = 1;
const refusedAddress = 2;
const refusedCount = 3;

const bytes = new ByteUtil();
const withCrc = (...body: number[]) => Uint8Array.of(...body, ...new CRC16().CRC16(body, body.length));
const word = (frame: Uint8Array, at: number) => frame[at] * 256 + frame[at + 1];

/** The length of the request that begins here, as soon as it can be known. */
function requestLength(request: Uint8Array): number {
  if (request[0] === 0xfd) return request.length < 7 ? Number.POSITIVE_INFINITY : 9 + word(request, 5);
  if (request[1] === 0x10) return request.length < 7 ? Number.POSITIVE_INFINITY : 9 + request[6];
  return request[1] === 0x03 ? 8 : request.length;
}

/** A device that speaks the protocol of the direct link, over whatever line. */
export class ModbusDevice {
  /** Every how many answers each fault happens: 1 is always, nothing is never. */
  faults: Partial<Record<Fault, number>> = {};
  /** How late a delayed answer comes, in ms. */
  delayTime = 500;
  /** All requests so far, in hex. */
  readonly requests: string[] = [];
  /** The file that the last firmware transfer brought. */
  firmware: number[] = [];
  routers = 'WiFi:1,Home,80,WiFi:0,Guest,25';
  private readonly lines = new Set<Line>();
  private answers = 0;
  /** Answers held back until the next one on their line. */
  private readonly unsent = new WeakMap<Line, Uint8Array>();
  /** Bytes on their way, in order: a late answer holds up all that follow. */
  private readonly unsaid: { words: Uint8Array; line: Line; after: number }[] = [];

  constructor(readonly bank: RegisterBank) {}

  /** The returned function takes the bytes that arrive on this line. */
  listen(line: Line): (chunk: Uint8Array) => void {
    this.lines.add(line);
    let request = new Uint8Array();
    return (chunk) => {
      request = Uint8Array.of(...request, ...chunk);
      while (request.length > 0 && request.length >= requestLength(request)) {
        const length = requestLength(request);
        this.handle(request.subarray(0, length), line);
        request = request.slice(length);
      }
    };
  }

  leave(line: Line): void {
    this.lines.delete(line);
  }

  /** Ends all connections, as when the power goes. */
  hangUp(): void {
    for (const line of [...this.lines]) line.cut();
  }

  private handle(request: Uint8Array, line: Line): void {
    if (this.bank.isRestarting) return;
    this.requests.push(bytes.uintArray2Str(request));
    const answer = this.answer(request);
    if (!answer) return;
    this.deliver(answer, line);
    if (this.bank.isRestarting) line.cut();
  }

  private answer(request: Uint8Array): Uint8Array | undefined {
    if (request[0] === 'Q'.charCodeAt(0)) return bytes.str2UintByteArray(this.routers);
    if (crcOf(request, 0, request.length) !== 0) return undefined;
    if (request[0] === 0xfd) return this.takeFirmware(request);

    const [unit, code] = request;
    const [address, count] = [word(request, 2), word(request, 4)];
    const refuse = (reason: number) => withCrc(unit, code + 0x80, reason);
    if (code !== 0x03 && code !== 0x10) return refuse(illegalFunction);
    if (count < 1 || count > (code === 0x03 ? 125 : 123)) return refuse(refusedCount);
    const isRefused = code === 0x03 ? this.bank.refuses(address, count) : this.bank.refusesToWrite(address, count);
    if (isRefused) return refuse(refusedAddress);
    if (code === 0x03) {
      const words = this.bank.read(address, count);
      return withCrc(unit, code, 2 * count, ...words.flatMap((each) => [each >> 8, each & 0xff]));
    }
    if (request[6] !== 2 * count) return refuse(refusedCount);
    this.bank.write(
      address,
      Array.from({ length: count }, (_, i) => word(request, 7 + 2 * i)),
    );
    return withCrc(...request.subarray(0, 6));
  }

  private takeFirmware(frame: Uint8Array): Uint8Array {
    const isHeader = frame[2] === 0x41;
    if (isHeader) this.firmware = [];
    this.firmware.push(...frame.subarray(7, -2));
    return withCrc(...frame.subarray(0, 5));
  }

  private deliver(answer: Uint8Array, line: Line): void {
    this.answers += 1;
    const happens = (fault: Fault) => this.answers % (this.faults[fault] ?? Number.POSITIVE_INFINITY) === 0;
    if (happens('cut')) line.cut();
    if (happens('cut') || happens('drop')) return;

    const sent = Uint8Array.of(...(this.unsent.get(line) ?? []), ...answer);
    this.unsent.delete(line);
    if (happens('badCrc')) sent[sent.length - 1] ^= 0xff;
    if (happens('join')) {
      this.unsent.set(line, sent);
    } else if (happens('split')) {
      const half = Math.ceil(sent.length / 2);
      this.say(sent.subarray(0, half), line);
      this.say(sent.subarray(half), line, pause);
    } else {
      this.say(sent, line, happens('delay') ? this.delayTime : 0);
    }
    if (happens('twice')) this.say(answer, line, pause);
  }

  private say(words: Uint8Array, line: Line, after = 0): void {
    this.unsaid.push({ words, line, after });
    if (this.unsaid.length === 1) this.sayNext();
  }

  private sayNext(): void {
    const [{ words, line, after }] = this.unsaid;
    const speak = () => {
      line.send(words);
      this.unsaid.shift();
      if (this.unsaid.length) this.sayNext();
    };
    if (after) setTimeout(speak, after);
    else speak();
  }
}
