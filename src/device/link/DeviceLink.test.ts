import { ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { RegisterBank } from '../../../simulator/inverter/registerBank';
import { CommandRequest } from '../protocol/CommandRequest';
import { DeviceLink, type Transport } from './DeviceLink';
import { replyTo } from './replyTo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A link over which each answer takes so long; without a time none comes. */
function openLink() {
  /** A device that is not awake yet answers later, and then with a pause after each answer. */
  const way: { time?: number; awakeAt: number; pause: number } = { time: 10, awakeAt: 0, pause: 0 };
  const transport: Transport = {
    onBytes() {},
    onLost() {},
    renew() {},
    send: (bytes) => {
      if (way.time === undefined) return;
      setTimeout(() => receive(bytes), Math.max(way.time, way.awakeAt - performance.now()));
      way.awakeAt += way.pause;
    },
  };
  const bank = new RegisterBank('A110240000130045');
  const receive = new ModbusDevice(bank).listen({
    send: (bytes) => transport.onBytes(bytes),
    cut() {},
  });
  const link = new DeviceLink(transport);
  const read = async (count: number, address = 10000) => {
    const frame = new CommandRequest().rtu03(address, count);
    return link.request(frame, replyTo(frame)).then(
      (reply) => ('data' in reply && reply.data[1] === (bank.read(address, 1)[0] & 0xff) ? 'answered' : 'wrong'),
      ({ problem }) => problem,
    );
  };
  return { transport, way, bank, read };
}

test('a clock that was set back holds up no request', async () => {
  const { way, read } = openLink();
  way.time = undefined;
  // After each silence the link asks for another length, until it has asked for all of them.
  for (let count = 0; count < 8; count++) {
    const reading = read(8);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await reading).toBe('no answer');
  }

  way.time = 10;
  jest.setSystemTime(Date.now() - 3_600_000);
  const reading = read(8);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.race([reading, 'waits'])).toBe('answered');
});

test('an answer that came while the app rested counts, although the time for it is over', async () => {
  const { way, read } = openLink();
  way.time = 10_100;
  const present = performance.now.bind(performance);
  const reading = read(8);
  await jest.advanceTimersByTimeAsync(9000);
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => present() + 60_000);
  await jest.advanceTimersByTimeAsync(2000);
  clock.mockRestore();
  expect(await reading).toBe('answered');
});

test.each([
  ['everything at once', 20000, 20000, 0, 'answered'],
  ['everything at once, without its inverter', 10000, 20000, 0, 'answered'],
  ['everything at once, without a datalogger', 20000, 60007, 0, 'answered'],
  ['one thing after the other', 20000, 20000, 4000, 'no answer'],
  ['one thing after the other, without its inverter', 10000, 20000, 4000, 'no answer'],
])('a device that falls silent, then says %s, refusals first: no wrong answer', async (_, first, last, pause, end) => {
  const { way, bank, read } = openLink();
  bank.refuse(first, last);
  bank.set(60010, [3, 12]);
  Object.assign(way, { awakeAt: performance.now() + 14_000, pause });
  const readings = Promise.all([read(1, 20000), read(4, 60010), read(1, 60011)]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await readings).toEqual(['no answer', end, end]);
});

test('a datalogger without its inverter that takes its time is asked again after an answer was lost', async () => {
  const { way, bank, read } = openLink();
  bank.refuse(10000, 20000);
  bank.set(60010, [3, 12]);
  way.time = undefined;
  const readings = Promise.all([read(1, 60010), read(1, 60010), read(1, 60011)]);
  await jest.advanceTimersByTimeAsync(9000);
  way.time = 4000;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await readings).toEqual(['no answer', 'answered', 'answered']);
});

test('a datalogger without its inverter that also talks by itself is not heard for ever', async () => {
  const { transport, way, bank, read } = openLink();
  bank.refuse(10000, 20000);
  bank.set(60010, [3]);
  way.time = undefined;
  const readings = Promise.all([read(1, 60010), read(1, 60010)]);
  setInterval(() => transport.onBytes(Uint8Array.of(0)), 900);
  await jest.advanceTimersByTimeAsync(9000);
  way.time = 10;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.race([readings, 'waits'])).toEqual(['no answer', 'answered']);
});

test('a device that never stops talking is not heard for ever', async () => {
  const transport: Transport = { onBytes() {}, onLost() {}, renew() {}, send() {} };
  const text = new DeviceLink(transport).request(new Uint8Array(), (received) => received, { gather: 300 });
  for (let count = 0; count < 100; count++) transport.onBytes(new Uint8Array(1000));
  expect((await Promise.race([text, 'waits'])).length).toBe(66_000);
});
