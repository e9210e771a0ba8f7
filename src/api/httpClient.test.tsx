import { quietly } from '@/core/fetch/quietly';
import { openSession } from '@/core/navigation/rootNavigation';
import { endSession } from '@/core/session/endSession';
import { notePress } from '@/core/session/presses';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { hideNotices, showNotice } from '@/platform/notices';
import type { CloudError } from './CloudError';
import { exchange, type Reply } from './exchange';
import apiRequest, { setBaseUrl } from './httpClient';

let mockRoute: string;
let mockIsAtDevice = false;
let mockIsBlocked = false;
const mockStored = new Map<string, unknown>();

jest.mock('./exchange', () => ({ exchange: jest.fn() }));
jest.mock('@/platform/notices', () => ({ showNotice: jest.fn(), hideNotices: jest.fn() }));
jest.mock('@/platform/random', () => ({ timeUuid: () => String(Math.random()) }));
jest.mock('@/core/i18n/i18nCore', () => ({ i18nFormat: (key: string) => key }));
jest.mock('@/core/navigation/rootNavigation', () => ({
  currentRouteName: () => mockRoute,
  pagesAtDevice: () => (mockIsAtDevice ? [{ name: 'directConnection' }] : []),
  openSession: jest.fn(),
}));
jest.mock('@/core/session/endSession', () => ({ endSession: jest.fn() }));
jest.mock('@/core/session/sessionGlobals', () => ({
  TOKEN: 'token',
  StorageUtils: {
    get: async (key: string) => {
      if (mockIsBlocked) throw new Error('The browser keeps nothing.');
      return mockStored.get(key) ?? null;
    },
    add: async (key: string, value: unknown) => mockStored.set(key, value),
    remove: async (key: string) => mockStored.delete(key),
  },
}));

const transport = jest.mocked(exchange);
const noAnswer: Reply = { status: 0, body: undefined, message: 'No answer (error)' };
const late: Reply = { ...noAnswer, isLate: true };
const status = (code: number, body?: unknown): Reply => ({ status: code, body, message: `status ${code}` });
const accepted = (body: unknown) => status(200, { successful: true, body });
const refused = (code: string, description: string) => status(200, { successful: false, info: { code, description } });
const expired = refused('error.10004', 'Log in again');

/** How a request ends, after the time that it takes. */
async function outcome(request: Promise<unknown>, milliseconds = 0): Promise<unknown> {
  const ended = request.then(
    (body) => ({ body }),
    ({ problem, message }: CloudError) => ({ [problem]: message }),
  );
  await jest.advanceTimersByTimeAsync(milliseconds);
  return ended;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  setBaseUrl('https://api.example/');
  mockRoute = 'owner/overview';
  mockIsAtDevice = false;
  mockIsBlocked = false;
  mockStored.clear();
  mockStored.set('token', 'first');
});

afterEach(async () => {
  await jest.advanceTimersByTimeAsync(60_000); // notices may be shown again
  jest.clearAllMocks();
});

test('a request carries the session and gives the body of the reply', async () => {
  jest.setSystemTime(new Date('2026-07-01'));
  mockStored.set('language', { name: 'Deutsch', value: 'de' });
  transport.mockResolvedValue(accepted([1, 2]));

  expect(await outcome(apiRequest({ url: 'app/list', params: { page: 1 } }))).toEqual({ body: [1, 2] });

  const [address, { method, headers }] = transport.mock.lastCall!;
  expect([address, method]).toEqual(['https://api.example/app/list?page=1', 'get']);
  expect(headers).toMatchObject({ token: 'first', lang: 'de', ODM: 'BRV', version: 'V1.0.0-(1)', offset: '-120' });
});

test.each([
  ['nothing is stored', undefined, false],
  ['storage is blocked', 'first', true],
  ['the session is one of the older interface', { rawData: 'legacy' }, false],
])('without a session the token is empty and the language English: %s', async (_, token, isBlocked) => {
  mockStored.set('token', token);
  mockIsBlocked = isBlocked;
  transport.mockResolvedValue(accepted(null));
  await outcome(apiRequest({ url: '/app/list' }));
  expect(transport.mock.lastCall![1].headers).toMatchObject({ token: '', lang: 'en' });
});

test('a service under maintenance says so in place of every page', async () => {
  transport.mockResolvedValueOnce(status(210, ''));
  await outcome(apiRequest({ url: 'app/list' }));
  expect(openSession).not.toHaveBeenCalled();
  transport.mockResolvedValueOnce(status(210, 'Back at 14:00'));
  await outcome(apiRequest({ url: 'app/list' }));
  expect(openSession).toHaveBeenCalledWith('/screens/serverError', { msg: 'Back at 14:00' });
});

describe('without an answer', () => {
  const failure = { 'no network': 'base.nework_error' };

  test('a request is repeated three times as it was, under one notice', async () => {
    transport.mockResolvedValue(noAnswer);
    const request = apiRequest({ url: '/result?cmdId=7', params: { sn: 'A1' } });

    await jest.advanceTimersByTimeAsync(2999);
    expect(transport).toHaveBeenCalledTimes(3);
    expect(await outcome(request, 1)).toEqual(failure);

    expect(new Set(transport.mock.calls.map(([address]) => address))).toEqual(
      new Set(['https://api.example/result?cmdId=7&sn=A1']),
    );
    expect(new Set(transport.mock.calls.map(([, { headers }]) => headers.requestId)).size).toBe(4);
    expect(showNotice).toHaveBeenCalledTimes(1);
  });

  test('a repeat can still succeed', async () => {
    transport.mockResolvedValueOnce(noAnswer).mockResolvedValueOnce(accepted('late'));
    expect(await outcome(apiRequest({ url: '/a' }), 1000)).toEqual({ body: 'late' });
  });

  test('a request with `retry` 0 is sent once', async () => {
    transport.mockResolvedValue(noAnswer);
    expect(await outcome(apiRequest({ url: '/add', method: 'post', retry: 0 }))).toEqual(failure);
    expect(transport).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['', noAnswer, ['base.nework_error', 'base.nework_error']],
    ['login', noAnswer, []],
    ['owner/overview', late, ['cloud.noAnswer']],
    ['owner/overview', status(500), ['cloud.serverError']],
    ['owner/overview', status(503), ['cloud.serverError']],
    ['owner/overview', status(504), ['base.nework_error']],
    // The start does not wait for it.
    ['', late, []],
  ])('on the route "%s" two failures are told: %j', async (route, reply, notices) => {
    mockRoute = route;
    transport.mockResolvedValue(reply);
    await outcome(apiRequest({ url: '/a', retry: 1 }), 1000);
    expect(jest.mocked(showNotice).mock.calls.flat()).toEqual(notices);
  });

  test('what follows a press is told again, and nothing to whoever works at a device', async () => {
    transport.mockResolvedValue(noAnswer);
    const notices = async () => {
      await outcome(apiRequest({ url: '/a', retry: 0 }));
      return jest.mocked(showNotice).mock.calls.length;
    };
    expect([await notices(), await notices()]).toEqual([1, 1]);
    notePress();
    expect([await notices(), await notices()]).toEqual([2, 2]);
    notePress();
    mockIsAtDevice = true;
    expect(await notices()).toBe(2);
  });

  test('the log holds neither query nor body', async () => {
    transport.mockResolvedValue(noAnswer);
    await outcome(apiRequest({ url: '/a?mail=secret', params: { code: 'secret' }, data: { pwd: 'secret' }, retry: 0 }));
    const lines = JSON.stringify(jest.mocked(console.warn).mock.calls);
    expect(lines).toContain('get /a: 0 no network');
    expect(lines).not.toContain('secret');
  });
});

test.each([
  [status(404), 'cloud.notFound'],
  [status(502), 'base.nework_error'],
  [status(503), 'cloud.serverError'],
  [status(418, { msg: 'I am a teapot' }), 'I am a teapot'],
  [status(418), 'status 418'],
])('an error status is worded for the user: %j', async (reply, text) => {
  transport.mockResolvedValue(reply);
  expect(await outcome(apiRequest({ url: '/a', retry: 0 }))).toEqual({ disturbed: text });
});

test('a success status without an envelope fails in silence', async () => {
  transport.mockResolvedValue(status(204));
  expect(await outcome(apiRequest({ url: '/a' }))).toEqual({ unreadable: 'base.nework_error' });
  expect(transport).toHaveBeenCalledTimes(1);
  expect(showNotice).not.toHaveBeenCalled();
});

describe('a refusal', () => {
  const no = refused('error.1', 'No');

  test.each([
    ['is shown', no, {}, { refused: 'No' }, ['No']],
    ['stays silent', no, { notShowError: true }, { refused: 'No' }, undefined],
    [
      'has its place',
      no,
      { notShowError: true, placement: 'top' },
      { refused: 'No' },
      ['No', { placement: 'top', marginTop: 80 }],
    ],
    [
      'from a page that is not the service',
      status(200, '<html>'),
      {},
      { unreadable: 'base.nework_error' },
      ['base.nework_error'],
    ],
  ])('%s', async (_, reply, params, failure, notice) => {
    transport.mockResolvedValue(reply);
    expect(await outcome(apiRequest({ url: '/a', params }))).toEqual(failure);
    expect(transport).toHaveBeenCalledTimes(1);
    expect(jest.mocked(showNotice).mock.lastCall).toEqual(notice);
  });
});

test('of what nobody has pressed for only a lost network is told, once; an expired login ends the session all the same', async () => {
  const askQuietly = (reply: Reply) => {
    transport.mockResolvedValue(reply);
    let request: Promise<unknown> = Promise.resolve();
    quietly(() => {
      request = apiRequest({ url: '/a', retry: 0 });
    });
    return outcome(request);
  };
  notePress();
  for (const reply of [noAnswer, refused('error.1', 'No'), noAnswer]) {
    await askQuietly(reply);
    await jest.advanceTimersByTimeAsync(30_000);
  }
  expect(jest.mocked(showNotice).mock.calls).toEqual([['base.nework_error']]);
  await askQuietly(expired);
  await jest.advanceTimersByTimeAsync(1000);
  expect(endSession).toHaveBeenCalled();
});

describe('an expired login', () => {
  test('is told once and ends the session a second later', async () => {
    transport.mockResolvedValue(expired);
    await outcome(Promise.allSettled([apiRequest({ url: '/a' }), apiRequest({ url: '/b' })]));
    expect(hideNotices).toHaveBeenCalled();
    expect(jest.mocked(showNotice).mock.calls).toEqual([['Log in again']]);
    expect(endSession).not.toHaveBeenCalled();

    await jest.advanceTimersByTimeAsync(1000);
    expect(endSession).toHaveBeenCalled();
  });

  test.each([
    ['who has logged in since', 'first', 'second'],
    ['who was not logged in', '', ''],
  ])('leaves alone %s', async (_, before, since) => {
    await StorageUtils.add('token', before);
    transport.mockResolvedValue(expired);
    await outcome(apiRequest({ url: '/a' }));
    await StorageUtils.add('token', since);
    await jest.advanceTimersByTimeAsync(1000);
    expect(endSession).not.toHaveBeenCalled();
  });

  test('and a lost network hold back only notices of their own kind', async () => {
    const fail = (reply: Reply) => {
      transport.mockResolvedValue(reply);
      return outcome(apiRequest({ url: '/a', retry: 0 }));
    };
    await fail(noAnswer);
    await jest.advanceTimersByTimeAsync(5000);
    await fail(expired);
    await fail(noAnswer);
    await jest.advanceTimersByTimeAsync(5000);
    await fail(noAnswer);
    expect(jest.mocked(showNotice).mock.calls.flat()).toEqual([
      'base.nework_error',
      'Log in again',
      'base.nework_error',
    ]);
  });
});

describe('a request that nobody waits for ends without a notice or a repeat', () => {
  const ends = [accepted(1), expired, refused('error.1', 'No'), noAnswer];

  test.each(ends)('when the next one has logged in before %j', async (reply) => {
    transport.mockImplementation(async () => {
      mockStored.set('token', 'second');
      return reply;
    });
    expect(await outcome(apiRequest({ url: '/a' }), 2000)).toEqual({ cancelled: 'cancelled' });
  });

  test('when the next one logs in before the repeat', async () => {
    mockRoute = 'login';
    transport.mockResolvedValue(noAnswer);
    const request = apiRequest({ url: '/a' });
    request.catch(() => {});
    await jest.advanceTimersByTimeAsync(500);
    mockStored.set('token', 'second');
    expect(await outcome(request, 500)).toEqual({ cancelled: 'cancelled' });
  });

  test('when another server has been chosen', async () => {
    transport.mockImplementation(async () => {
      setBaseUrl('https://elsewhere.example/');
      return accepted('the token of the first one');
    });
    expect(await outcome(apiRequest({ url: '/login' }))).toEqual({ cancelled: 'cancelled' });
  });

  test('when it is cancelled', async () => {
    const controller = new AbortController();
    transport.mockImplementation(async () => {
      controller.abort();
      return noAnswer;
    });
    expect(await outcome(apiRequest({ url: '/a', signal: controller.signal }))).toEqual({ cancelled: 'cancelled' });
  });

  afterEach(() => {
    expect(transport).toHaveBeenCalledTimes(1);
    expect(showNotice).not.toHaveBeenCalled();
    expect(endSession).not.toHaveBeenCalled();
  });
});
