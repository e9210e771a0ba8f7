import { CloudError } from '@/api/CloudError';
import type { ApiRequest } from '@/api/httpClient';
import { followPlan, readPlan, readThroughCloud, writeThroughCloud } from './cloudRelay';

/** What was asked of the cloud, by the last word of its address. */
let mockAsked: string[] = [];
/** Answers the question how the first write went. */
let mockEnd: { resolve: (codes: unknown) => void; reject: (failure: Error) => void } | undefined;

/** Answers whoever asks for a time-of-use plan or how it gets on. */
const mockTell = jest.fn();

jest.mock('@/api/httpClient', () => ({
  __esModule: true,
  default: async ({ url, data, signal }: ApiRequest) => {
    const [, name] = /(\w+)(\?|$)/.exec(url)!;
    const { paramList } = (data ?? {}) as { paramList?: { value: string }[] };
    mockAsked.push(paramList ? `${name} ${paramList[0].value}` : name);
    if (url.includes('/tou/cmd')) return mockTell();
    if (name !== 'recvCmdResult') return {};
    if (mockEnd) return { 50000: 1 };
    return new Promise((resolve, reject) => {
      mockEnd = { resolve, reject };
      signal?.addEventListener('abort', () => reject(new Error('cancelled')));
    });
  },
}));
jest.mock('@/core/config/settings', () => ({ settings: { POLL_PAUSE_FACTOR: '0' } }));
jest.mock('@/core/session/StorageUtils', () => ({}));
jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {} }) }));
jest.mock('@/platform/random', () => ({ timeUuid: () => 'id-1' }));

const settle = () => new Promise((done) => setTimeout(done));

test.each<[string, (session: AbortController) => void]>([
  ['done', () => mockEnd!.resolve({ 50000: 1 })],
  ['refused', () => mockEnd!.resolve({ 50000: 0 })],
  ['lost', () => mockEnd!.reject(new Error())],
  ['given up with its session', (session) => session.abort()],
])('the next write and a reading wait until a write is %s', async (_, end) => {
  mockAsked = [];
  mockEnd = undefined;
  const session = new AbortController();
  const first = writeThroughCloud('one', { workMode: 1 }, false, session.signal).catch(() => {});
  const second = writeThroughCloud('one', { workMode: 2 });
  const reading = readThroughCloud('one', ['SN']);
  await settle();
  expect(mockAsked).toEqual(['sendCmd 0001', 'recvCmdResult']);

  await readThroughCloud('other', ['SN']);
  expect(mockAsked.splice(0)).toEqual(['sendCmd 0001', 'recvCmdResult', 'params']);

  end(session);
  await Promise.all([first, second, reading]);
  expect(mockAsked).toEqual(['sendCmd 0002', 'recvCmdResult', 'params']);
});

test('a write whose result the cloud refuses to tell may have been done', async () => {
  mockEnd = undefined;
  const setting = writeThroughCloud('one', { workMode: 1 });
  await settle();
  mockEnd!.reject(new CloudError('refused', 'Not now'));
  await expect(setting).rejects.toMatchObject({ mayHaveArrived: true, message: 'Not now' });
});

test('nobody waits to stop an inverter until a setting has been taken', async () => {
  mockAsked = [];
  mockEnd = undefined;
  const setting = writeThroughCloud('one', { workMode: 1 });
  await settle();
  expect(await writeThroughCloud('one', { power: 256 })).toEqual({ power: 'written' });
  expect(mockAsked).toEqual(['sendCmd 0001', 'recvCmdResult', 'sendCmd 0100']);
  mockEnd!.resolve({ 50000: 1 });
  await setting;
});

test('a reading waits for a write over a rest in the background', async () => {
  mockEnd = undefined;
  const setting = writeThroughCloud('one', { workMode: 1 });
  await settle();
  jest.useFakeTimers();
  const reading = readThroughCloud('one', ['SN']);
  // While the app rests, so do its timers: what is due comes all at once.
  jest.advanceTimersByTime(300_000);
  jest.useRealTimers();
  mockEnd!.resolve({ 50000: 1 });
  await Promise.all([setting, reading]);
});

test('a reading ends when a write hangs too long, and when its page is left', async () => {
  mockAsked = [];
  mockEnd = undefined;
  const setting = writeThroughCloud('one', { workMode: 1 });
  await settle();
  const page = new AbortController();
  const left = readThroughCloud('one', ['SN'], page.signal);
  page.abort();
  await expect(left).rejects.toMatchObject({ problem: 'cancelled' });

  jest.useFakeTimers();
  const waiting = expect(readThroughCloud('one', ['SN'])).rejects.toMatchObject({ problem: 'no answer' });
  await jest.advanceTimersByTimeAsync(60_000);
  await waiting;
  jest.useRealTimers();
  expect(mockAsked).toEqual(['sendCmd 0001', 'recvCmdResult']);
  mockEnd!.resolve({ 50000: 1 });
  await setting;
});

test('a device that never had a plan has an empty one; no answer is none', async () => {
  mockTell.mockResolvedValueOnce({ interval: 30 }).mockResolvedValueOnce(null);
  expect(await readPlan('one')).toEqual({ interval: 30, params: [] });
  await expect(readPlan('one')).rejects.toThrow();
});

test('a plan is followed over a loss of the network, but not after a refusal', async () => {
  const lost = new CloudError('no network');
  mockTell.mockResolvedValueOnce('SENDING').mockRejectedValueOnce(lost).mockResolvedValueOnce('SUCCESS');
  expect(await followPlan('one')).toBe('SUCCESS');
  mockTell.mockRejectedValueOnce(new CloudError('refused'));
  await expect(followPlan('one')).rejects.toMatchObject({ problem: 'refused' });
});
