import { ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { RegisterBank } from '../../../simulator/inverter/registerBank';
import { CommandRequest } from '../protocol/CommandRequest';
import { DeviceLink, type Transport } from './DeviceLink';
import { replyTo } from './replyTo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A link over which each answer takes so long; without a time none comes. */
function openLink() {
  const way: { time?: number } = { time: 10 };
  const transport: Transport = {
    onBytes() {},
    onLost() {},
    renew() {},
    send: (bytes) => {
      if (way.time !== undefined) setTimeout(() => receive(bytes), way.time);
    },
  };
  const receive = new ModbusDevice(new RegisterBank('A110240000130045')).listen({
    send: (bytes) => transport.onBytes(bytes),
    cut() {},
  });
  const link = new DeviceLink(transport);
  const read = async (count: number) => {
    const frame = new CommandRequest().rtu03(10000, count);
    return link.request(frame, replyTo(frame)).then(
      () => 'answered',
      ({ problem }) => problem,
    );
  };
  return { way, read };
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

test('a device that never stops talking is not heard for ever', async () => {
  const transport: Transport = { onBytes() {}, onLost() {}, renew() {}, send() {} };
  const text = new DeviceLink(transport).request(new Uint8Array(), (received) => received, { gather: 300 });
  for (let count = 0; count < 100; count++) transport.onBytes(new Uint8Array(1000));
  expect((await Promise.race([text, 'waits'])).length).toBe(66_000);
});
