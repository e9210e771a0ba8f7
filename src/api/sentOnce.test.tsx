import { readdirSync } from 'node:fs';
import { exchange } from './exchange';

jest.mock('./exchange', () => ({
  exchange: jest.fn(async () => ({ status: 0, body: undefined, message: 'No answer (error)' })),
}));
jest.mock('@/core/fetch/pause', () => ({ pause: async () => {} }));

type Wrapper = (...given: object[]) => Promise<unknown>;

const asks = /^(get|query|is|check|valid|send03|sendtoU03)/;
const acts =
  /add|creat|delet|emailCode|export|feedBack|insert|modify(Account$|Pwd)|newOrg|register|reset|retry$|run|schedule|sen[dt]|start|stop|submit|switch|upload/i;

const modules = readdirSync(__dirname).filter((name) => name.endsWith('Api.ts'));
const wrappers = [...modules, '../device/link/cloudRelay'].flatMap((name) =>
  Object.entries(require(`./${name}`) as Record<string, Wrapper>).filter(
    ([key, value]) => typeof value === 'function' && acts.test(key) && !asks.test(key),
  ),
);

test('what creates, sends, starts or deletes is not repeated, since it may have arrived all the same', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const requests: Record<string, number> = {};
  for (const [name, send] of wrappers) {
    jest.mocked(exchange).mockClear();
    await Promise.allSettled([send({}, [], {})]);
    requests[name] = jest.mocked(exchange).mock.calls.length;
  }
  expect(Object.keys(requests).length).toBeGreaterThan(45);
  expect(requests).toEqual(Object.fromEntries(wrappers.map(([name]) => [name, 1])));
});
