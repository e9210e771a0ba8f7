/*
 * Compares how quickly two Modbus clients read the same replies: the project's DeviceLink, which
 * also decodes them, and modbus-serial. The replies are built once as complete frames, and both
 * sides answer from memory within the send itself, so no line or device adds to the time. Each
 * reader is a function that makes one request, and ratesOf times them in alternating turns.
 */
import { EventEmitter } from 'node:events';
import ModbusRTU from 'modbus-serial';
import { DeviceLink, type Transport } from '@/device/link/DeviceLink';
import { replyTo } from '@/device/link/replyTo';
import { CommandRequest } from '@/device/protocol/CommandRequest';
import { CRC16 } from '@/device/protocol/CRC16';
import { decodeRun, registersIn } from '@/device/protocol/registerRuns';

/** The registers where most named and scaled fields stand side by side. */
const run = { address: 11000, count: 125 };
/**
 * As many replies are made as a turn has requests, so each turn goes through the whole set once.
 */
const turnSize = 500;
const turns = 200;

/** Replies with a value of up to four digits in each field. */
function makeReplies(): Buffer[] {
  return Array.from({ length: turnSize }, (_, reply) => {
    const data = Buffer.alloc(2 * run.count);
    for (const { startAddress, size } of registersIn(run)) {
      // The value goes into the last register of its field, and any registers before it stay zero:
      // at address 11000 with size 2 it is written at byte 2. For that address, reply 0 gets 9000
      // and reply 1 gets 6919, so replies differ.
      data.writeUInt16BE((reply * 7919 + startAddress * 104_729) % 10_000, 2 * (startAddress - run.address + size - 1));
    }
    // Unit 1, function 3 and the byte count, 250 here, which has to fit into one byte.
    const body = [1, 3, data.length, ...data];
    return Buffer.from([...body, ...new CRC16().CRC16(body, body.length)]);
  });
}

/** Both sides ask a device that answers at once. */
function ownReader(replies: Buffer[]): () => Promise<unknown> {
  let count = 0;
  const transport: Transport = {
    onBytes() {},
    onLost() {},
    renew() {},
    // onBytes is looked up at each send, so a handler put on the object later receives the reply.
    send: () => transport.onBytes(replies[count++ % replies.length]),
  };
  const link = new DeviceLink(transport);
  return async () => {
    const frame = new CommandRequest().rtu03(run.address, run.count);
    const reply = await link.request(frame, replyTo(frame));
    // A refusal ends the benchmark rather than counting as a quick read.
    if (!('data' in reply)) throw new Error('refused');
    const values = {};
    decodeRun(run, reply.data, values);
    return values;
  };
}

class Port extends EventEmitter {
  isOpen = true;
  private count = 0;

  constructor(private readonly replies: Buffer[]) {
    super();
  }

  open(done: () => void): void {
    done();
  }

  close(done: () => void): void {
    done();
  }

  write(): void {
    // The reply is emitted before write returns; the remainder starts the set again after its last
    // reply.
    this.emit('data', this.replies[this.count++ % this.replies.length]);
  }
}

function libraryReader(replies: Buffer[]): () => Promise<unknown> {
  const client = new ModbusRTU(new Port(replies));
  client.open(() => {});
  // Has to equal the first byte of the replies, or the library would reject them.
  client.setID(1);
  client.setTimeout(1000);
  return () => client.readHoldingRegisters(run.address, run.count);
}

/** How many replies a second each side reads: they take turns, and the middle one of all turns counts. */
async function ratesOf(readers: (() => Promise<unknown>)[]): Promise<number[]> {
  const times = readers.map((): number[] => []);
  for (let turn = 0; turn < turns; turn++) {
    // Taking turns spreads warming up and other load over both sides.
    for (const [side, read] of readers.entries()) {
      const start = performance.now();
      for (let i = 0; i < turnSize; i++) await read();
      times[side].push(performance.now() - start);
    }
  }
  // The middle turn becomes a rate: 50 ms for 500 replies gives 10,000 a second.
  return times.map((all) => Math.round((1000 * turnSize) / all.sort((a, b) => a - b)[turns / 2]));
}

export async function benchLink(): Promise<string[]> {
  const replies = makeReplies();
  const [own, library] = await ratesOf([ownReader(replies), libraryReader(replies)]);
  const text = (rate: number) => `${rate.toLocaleString('en')} a second`;
  return [
    `Replies of 125 registers read, checked, decoded and scaled: ${text(own)}`,
    `The same replies read by modbus-serial, not scaled: ${text(library)}`,
  ];
}
