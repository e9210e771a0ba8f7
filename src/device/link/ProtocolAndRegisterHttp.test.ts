import type { ApiRequest } from '@/api/httpClient';
import { directConnect } from '@/core/session/sessionGlobals';
import { writeFields } from './fields';
import { ProtocolAndRegisterHttp } from './ProtocolAndRegisterHttp';

const mockRequests: ApiRequest[] = [];
/** What the cloud says to each request, in turn; the last answer stays. */
let mockReplies: (() => unknown)[] = [];

jest.mock('@/api/httpClient', () => ({
  __esModule: true,
  default: async (request: ApiRequest) => {
    mockRequests.push(request);
    return (mockReplies.length > 1 ? mockReplies.shift()! : mockReplies[0])();
  },
}));
jest.mock('@/core/config/settings', () => ({ settings: { POLL_PAUSE_FACTOR: '0' } }));
jest.mock('@/platform/tcp', () => ({}));
jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@/core/session/StorageUtils', () => ({}));
jest.mock('@/core/toast/Toast', () => ({}));
jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {} }) }));
jest.mock('@/platform/random', () => ({ timeUuid: () => 'id-1' }));

const cloudSays = (...replies: unknown[]) => {
  mockReplies = replies.map((reply) => () => reply);
};
const refusal = (failure: unknown) => () => {
  throw failure;
};

beforeEach(() => {
  mockRequests.length = 0;
});

const sn = 'A110240000130045';
const relay = new ProtocolAndRegisterHttp();
const write = (values: Record<string, unknown>) => new Promise((done) => relay.prepare16Cmds(sn, values, done));
const sentParams = () => (mockRequests[0].data as { paramList: unknown }).paramList;

test('a read gives every field that the cloud tells, scaled as the settings say', async () => {
  cloudSays({
    10000: Buffer.from(sn).toString('hex'),
    11016: 'FF', // without leading zeros: 255 W, not -1
    21028: '1',
    25024: '7D',
    33000: null,
    99999: '0001',
    10105: 'no hex',
  });
  const values = await new Promise((done) => relay.prepare03Cmds(sn, ['SN', 'no such field'], done));
  expect(mockRequests).toMatchObject([{ url: `/pc/remote/query/params?sn=${sn}`, data: ['10000'] }]);
  expect(values).toEqual({
    SN: sn,
    Pac: 0.255,
    EmergencyStop: 1,
    outputDelayTime: '12.5',
    SOC: null,
  });
});

test('a period goes out as one block, single registers one by one', async () => {
  const period = { chargeType1: 1, chargeModeType1: 2, disChargeModeType1: 3, chargePowerLimit1: 4, daySelection1: 5 };
  cloudSays('SENDING', 'PENDING', { 53007: 1, 53013: '1', 50000: 0 });
  expect(await write({ workMode: 257, ...period, startTime1: 6, endTime1: 0x173b })).toEqual({
    ...Object.fromEntries([...Object.keys(period), 'startTime1'].map((name) => [name, 0])),
    chargeType1: 1,
    endTime1: 1,
    workMode: 0,
  });
  expect(sentParams()).toEqual([
    { registerStart: 50000, registerEnd: 50000, value: '0101' },
    { registerStart: 53007, registerEnd: 53013, value: '000100020003000400050006173B' },
  ]);
  expect(mockRequests).toHaveLength(3);
});

test.each([0, 1])('a code of %d for the first address of a block holds for all of it', async (code) => {
  cloudSays('SENDING', { 63251: code });
  const period = { cpchargestarttime1: 2048, cpchargeendtime1: 2560, cprunmode1: 2 };
  expect(await write(period)).toEqual({ cpchargestarttime1: code, cpchargeendtime1: code, cprunmode1: code });
});

test.each<[string, Record<string, unknown>]>([
  ['with a value that cannot be written', { cpchargestarttime1: 1, cpchargeendtime1: 2, cprunmode1: '' }],
  ['that is not given whole', { TimeGroupStartTime2: 0x0a01, TimeGroupEndTime2: 0x0c00 }],
  ['of which only a later register is given', { startTime1: 2078 }],
])('a block %s is kept back', async (_, values) => {
  cloudSays('SENDING', { 50000: 1 });
  const refused = Object.fromEntries(Object.keys(values).map((name) => [name, 0]));
  expect(await write({ workMode: 257, ...values })).toEqual({ workMode: 1, ...refused });
  expect(sentParams()).toEqual([{ registerStart: 50000, registerEnd: 50000, value: '0101' }]);
});

test('nothing is asked any more once a write was cancelled, and nothing is told of it', async () => {
  Object.assign(directConnect, { httpLogin: true, sn });
  const control = new AbortController();
  mockReplies = [
    () => 'SENDING',
    () => {
      control.abort();
      return 'PENDING';
    },
  ];
  expect(await writeFields({ workMode: 257 }, { signal: control.signal })).toEqual({});
  expect(mockRequests).toHaveLength(2);
  expect(await writeFields({ workMode: 257 }, { signal: control.signal })).toEqual({});
  expect(mockRequests).toHaveLength(2);
});

test('restarting has no answer to wait for; whatever is never answered is not done', async () => {
  cloudSays('SENDING');
  expect(await write({ restart: 1 })).toEqual({ restart: 1 });
  expect(mockRequests).toHaveLength(1);
  expect(await write({ workMode: 257 })).toEqual({ workMode: 0 });
  expect(mockRequests).toHaveLength(1 + 1 + 20);
});

test.each([
  [1, 'written'],
  ['1', 'written'],
  [0, 'refused'],
  ['0', 'refused'],
  [2, undefined],
  [null, undefined],
  ['', undefined],
])('the code %j of a register means: %s', async (code, outcome) => {
  Object.assign(directConnect, { httpLogin: true, sn });
  cloudSays('SENDING', { 21301: code });
  expect(await writeFields({ AFCIClear: 1 })).toEqual(outcome ? { AFCIClear: outcome } : {});
});

test('a failure is handed over with its text', async () => {
  mockReplies = [refusal(new Error('busy'))];
  expect(await write({ workMode: 257 })).toEqual({ error: true, isSend16: true, msg: 'busy' });
  expect(await new Promise((done) => relay.prepareToU16Cmds(sn, [{ toUPlanID: 1 }], 15, done))).toEqual({
    error: true,
    msg: 'busy',
  });
});

test('plans: only those in force are read, and a sent one is followed to its end', async () => {
  const plan = (flag: string, id: string) => ({ 53073: flag, 53071: id, 53077: '03E8' });
  cloudSays({ params: [plan('0001', '0001'), plan('0000', '0001'), plan('1', '2')], interval: 30 });
  const read = await new Promise((done) => relay.prepareToU03Cmds(sn, [], (...all) => done(all)));
  expect(read).toEqual([[expect.objectContaining({ toUPlanID: 1, toUUpPower: '1.000' })], 30, false]);

  mockRequests.length = 0;
  cloudSays('SENDING', 'SENDING', 'SUCCESS');
  const status = await new Promise((done) =>
    relay.prepareToU16Cmds(sn, [{ toUPlanID: 1, toUUpPower: 1000 }], 15, done),
  );
  expect(status).toBe('SUCCESS');
  expect(mockRequests[0].data).toEqual({
    cmdId: 'id-1',
    sn,
    53070: '0001',
    interval: 15,
    params: [{ 53071: '0001', 53077: '000003E8' }],
  });
});
