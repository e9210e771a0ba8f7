import { CloudError } from '@/api/CloudError';
import { deleteTimeGroup, getSendCommandResult, sendCommand } from '../api/deviceSetting';
import { followSending } from './followSending';

jest.mock('../api/deviceSetting');
/** Each second of a pause is a turn of the event loop. */
const mockSeconds = async (count: number) => {
  for (let second = 0; second < count; second++) await new Promise((resolve) => setImmediate(resolve));
};
jest.mock('@/core/fetch/pause', () => ({ pause: (milliseconds: number) => mockSeconds(milliseconds / 1000) }));

type Reply = Record<string, boolean | undefined> | 'lost' | null;
const sends = [jest.mocked(sendCommand), jest.mocked(deleteTimeGroup)];
const asks = jest.mocked(getSendCommandResult);

/** What the server says to each send and each question; the last answer stays. */
async function follow(sent: unknown[], replies: Reply[], more: object = {}, signal = new AbortController().signal) {
  const next = <T,>(list: T[]) => (list.length > 1 ? list.shift()! : list[0]);
  for (const send of sends) {
    send.mockReset().mockImplementation(async () => {
      const answer = next(sent);
      if (answer === 'refused') throw { code: '500', msg: 'The device is busy' };
      if (answer === 'lost') throw new CloudError('no answer');
      return answer;
    });
  }
  asks.mockReset().mockImplementation(async () => {
    const reply = next(replies);
    if (reply === 'lost') throw new Error('lost');
    return reply && Object.fromEntries(Object.entries(reply).map(([code, controlResult]) => [code, { controlResult }]));
  });
  const params = { deviceSn: 'A', sendSettingItemList: [] };
  const outcome = await followSending({ params, codes: ['a', 'b'], ...more }, signal);
  return { ...outcome, sends: sends.flatMap(({ mock }) => mock.calls).length, asks: asks.mock.calls.length };
}

const both = { a: true, b: true };
const off = { codes: ['CycleEnableFlag'], isDelete: true };

test.each<[string, unknown[], Reply[], object, object]>([
  ['all are confirmed at once', ['hex'], [both], {}, { failed: [], sends: 1, asks: 1 }],
  ['one never is', ['hex'], [{ a: true, b: false }], {}, { failed: ['b'], sends: 3, asks: 30, isUnclear: false }],
  ['the device is silent', ['hex'], [{ a: false, b: false }], {}, { failed: ['a', 'b'], isUnclear: true }],
  ['one is never mentioned', ['hex'], [{ a: true }], {}, { failed: ['b'], isUnclear: true }],
  ['one has no verdict', ['hex'], [{ a: true, b: undefined }], {}, { failed: ['b'] }],
  ['a question is lost', ['hex'], [{ a: false }, 'lost', both], {}, { failed: [], sends: 1, asks: 3 }],
  ['nothing is ever answered', ['hex'], ['lost'], {}, { failed: ['a', 'b'], sends: 3, asks: 30, isUnclear: true }],
  ['others count for nothing', ['hex'], [{ a: true, x: true, y: true }], {}, { failed: ['b'], sends: 3 }],
  ['more is confirmed than was sent', ['hex'], [{ ...both, x: true }], {}, { failed: [], sends: 1, asks: 1 }],
  ['the first send is refused', ['refused', 'hex'], [both], {}, { failed: [], sends: 2, problem: undefined }],
  [
    'every send is refused',
    ['refused'],
    [both],
    {},
    { failed: ['a', 'b'], sends: 3, asks: 0, problem: 'The device is busy', isUnclear: false },
  ],
  ['the answer to every send is lost', ['lost'], [both], {}, { failed: ['a', 'b'], sends: 3, isUnclear: true }],
  ['the reply to the send is empty', [null], [both], {}, { failed: ['a', 'b'], sends: 3, asks: 0 }],
  ['a deletion is confirmed', ['hex'], [{ CycleEnableFlag: true }], off, { failed: [], sends: 1 }],
  ['a deletion is refused', ['refused'], [both], off, { failed: off.codes, sends: 3 }],
  ['the reply to a deletion is empty', ['hex'], [{}], off, { failed: off.codes, sends: 3, isUnclear: true }],
])('%s', async (_name, sent, replies, more, outcome) => {
  expect(await follow(sent, replies, more)).toMatchObject(outcome);
});

test('a page that has gone sends nothing more', async () => {
  const page = new AbortController();
  page.abort();
  expect(await follow(['hex'], [both], {}, page.signal)).toMatchObject({ sends: 0, failed: ['a', 'b'] });
});

test('what comes late does not replace what is newer', async () => {
  const answers: ((reply: object) => void)[] = [];
  const outcome = follow(['hex'], [both]);
  asks.mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  while (answers.length < 2) await new Promise((resolve) => setImmediate(resolve));
  answers[1]({ a: { controlResult: true }, b: { controlResult: true } });
  answers[0]({ a: { controlResult: false }, b: { controlResult: false } });
  expect(await outcome).toMatchObject({ failed: [], sends: 1 });
});

test.each<[string, (count: number) => object | undefined, object]>([
  ['every answer', () => both, { failed: [], sends: 1 }],
  ['the last but one', (count) => (count === 9 ? both : undefined), { failed: [], sends: 1 }],
  ['every refusal', () => ({ a: true, b: false }), { failed: ['b'], sends: 3 }],
])('nothing is sent again while answers are on their way: %s comes late', async (_, answer, end) => {
  const outcome = follow(['hex'], [both]);
  let count = 0;
  asks.mockImplementation(async () => {
    const reply = answer(++count);
    await mockSeconds(12);
    if (!reply) throw new Error('lost');
    return Object.fromEntries(Object.entries(reply).map(([code, controlResult]) => [code, { controlResult }]));
  });
  expect(await outcome).toMatchObject(end);
});

test('a link that has died does not hold the user', async () => {
  const outcome = follow(['hex'], [both]);
  asks.mockImplementation(() => new Promise(() => {}));
  const late = mockSeconds(3 * 30).then(() => 'late');
  expect(await Promise.race([outcome, late])).toMatchObject({ failed: ['a', 'b'], sends: 3, isUnclear: true });
});
