import { isDeepStrictEqual } from 'node:util';
import { type Random, randomOf } from '../../../simulator/inverter/randomOf';
import { CommandRequest } from '../protocol/CommandRequest';
import { CRC16 } from '../protocol/CRC16';
import { type Reply, replyTo } from './replyTo';

const cases = 100_000;
const withCrc = (body: number[]) => [...body, ...new CRC16().CRC16(body, body.length)];
const isSame = (a: Reply | undefined, b: Reply) =>
  a !== undefined && ('data' in a && 'data' in b ? Buffer.compare(a.data, b.data) === 0 : isDeepStrictEqual(a, b));
const damaged = (frame: number[], at: number) => frame.map((byte, i) => (i === at ? byte ^ 0x10 : byte));

function readCase(random: Random, count = 1 + random.upTo(124)) {
  const data = random.bytes(2 * count);
  return {
    request: new CommandRequest().rtu03(random.upTo(0xffff), count),
    frame: withCrc([1, 3, 2 * count, ...data]),
    reply: { data: Uint8Array.from(data) },
  };
}

function writeCase(random: Random) {
  const [address, count] = [random.bytes(2), 1 + random.upTo(122)];
  const request = new CommandRequest().rtu16(
    Uint8Array.from(address),
    Uint8Array.of(0, count),
    Uint8Array.of(2 * count),
    Uint8Array.from(random.bytes(2 * count)),
  );
  return { request, frame: withCrc([1, 16, ...address, 0, count]), reply: { data: new Uint8Array() } };
}

function anyCase(random: Random): { request: Uint8Array; frame: number[]; reply: Reply } {
  const { request, frame, reply } = random.upTo(2) ? readCase(random) : writeCase(random);
  if (random.upTo(9)) return { request, frame, reply };
  const refused = 1 + random.upTo(10);
  return { request, frame: withCrc([1, request[1] + 0x80, refused]), reply: { refused } };
}

/** What may stand before an answer without being one. */
function noise(random: Random, request: Uint8Array, frame: number[]): number[] {
  switch (random.upTo(5)) {
    case 0:
      return random.bytes(random.upTo(20));
    case 1:
      return damaged(frame, random.upTo(frame.length - 1));
    case 2:
      return frame.slice(0, random.upTo(frame.length - 1));
    case 3: {
      // A late answer to an earlier request; one that this request could have got is for the link to keep away.
      const late = anyCase(random).frame;
      const isAlike = late[1] === request[1] + 0x80 || (late[1] === request[1] && late[2] === 2 * request[5]);
      return isAlike ? [] : late;
    }
    default:
      return [];
  }
}

test(`${cases} generated streams: the reply is found once it is whole, and nothing else ever is`, () => {
  for (let seed = 0; seed < cases; seed++) {
    const random = randomOf(seed);
    const { request, frame, reply } = anyCase(random);
    const before = noise(random, request, frame);
    const after = random.upTo(3) ? [] : [...frame, ...random.bytes(random.upTo(9))];
    const stream = Uint8Array.from([...before, ...frame, ...after]);
    const whole = before.length + frame.length;

    const find = replyTo(request);
    const inPart = find(stream.subarray(0, random.upTo(whole - 1)));
    const found = find(stream.subarray(0, whole + random.upTo(after.length)));
    // A broken copy of the reply may become whole by the first byte of the next one.
    if ((inPart && !isSame(inPart, reply)) || !isSame(found, reply)) {
      throw new Error(`case ${seed}: ${JSON.stringify([inPart, found])} for ${JSON.stringify(reply)}`);
    }
  }
});
