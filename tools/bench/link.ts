import { ModbusRTUResponse } from 'jsmodbus';
import { replyTo } from '@/device/link/replyTo';
import { CommandRequest } from '@/device/protocol/CommandRequest';
import { CRC16 } from '@/device/protocol/CRC16';
import { decodeRun } from '@/device/protocol/registerRuns';

/** The registers where most named and scaled fields stand side by side. */
const run = { address: 28000, count: 125 };
const distinctReplies = 500;
const measureTime = 1000;

function replies(): Buffer[] {
  let seed = 1;
  const nextByte = () => {
    seed = (Math.imul(seed, 1_103_515_245) + 12_345) & 0x7fffffff;
    return seed >> 16;
  };
  return Array.from({ length: distinctReplies }, () => {
    const body = [1, 3, 2 * run.count, ...Array.from({ length: 2 * run.count }, () => nextByte() & 0xff)];
    return Buffer.from([...body, ...new CRC16().CRC16(body, body.length)]);
  });
}

/** How often a second the work is done, after a run-up. */
function perSecond(work: (reply: Buffer) => void, samples: Buffer[]): number {
  let count = 0;
  let start = performance.now();
  const end = start + 2 * measureTime;
  for (let isWarm = false; performance.now() < end; ) {
    if (!isWarm && performance.now() > start + measureTime) {
      isWarm = true;
      count = 0;
      start = performance.now();
    }
    for (const reply of samples) work(reply);
    count += samples.length;
  }
  return Math.round((1000 * count) / (performance.now() - start));
}

export async function benchLink(): Promise<string[]> {
  const samples = replies();
  const find = replyTo(new CommandRequest().rtu03(run.address, run.count));
  const own = perSecond((bytes) => {
    const reply = find(bytes);
    if (!reply || !('data' in reply)) throw new Error('reply not found');
    decodeRun(run, reply.data, {});
  }, samples);
  const library = perSecond((bytes) => {
    if (ModbusRTUResponse.fromBuffer(bytes)?.body.byteCount !== 2 * run.count + 2) throw new Error('reply not read');
  }, samples);
  return [
    `Replies of 125 registers checked, decoded and scaled: ${own.toLocaleString('en')} a second`,
    `The same replies decoded by jsmodbus, neither checked nor scaled: ${library.toLocaleString('en')} a second`,
  ];
}
