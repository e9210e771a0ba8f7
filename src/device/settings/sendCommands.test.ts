import type { Command } from './commandTypes';
import { sendWithOutcome } from './sendCommands';
import type { WriteOutcomes } from './source';

const line = (code: string) => ({ code, title: code });

function send(commands: readonly Command[], outcomes: WriteOutcomes, customSwitch?: number | Error) {
  const write = jest.fn(async () => outcomes);
  const read = async () => {
    if (customSwitch instanceof Error) throw customSwitch;
    return { values: { customSwitch } };
  };
  const end = sendWithOutcome({ key: '', read, write }, commands, new AbortController().signal);
  return end.then((outcome) => ({ ...outcome, isSent: write.mock.calls.length > 0 }));
}

const time: Command = { field: 'overvoltageProtectionTime', value: 12, lines: [line('overvoltageProtectionTime')] };
const force: Command = { field: 'safeParamsEnable', value: 1 };
const name: Command = { field: 'wifiName', value: 'Barn', lines: [line('wifiName')] };
const join: Command = { field: 'startNetwork', value: 1 };
const clear: Command = { field: 'AFCIClear', value: 1, lines: [line('AFCIClear')] };

test.each<[string, Command[], WriteOutcomes, string[], boolean?]>([
  ['all written', [time, force], { overvoltageProtectionTime: 'written', safeParamsEnable: 'written' }, []],
  [
    'not put into force',
    [time, force],
    { overvoltageProtectionTime: 'written', safeParamsEnable: 'refused' },
    ['overvoltageProtectionTime'],
  ],
  ['joining a network that ends the answers', [name, join], { wifiName: 'written' }, []],
  ['no answer', [time, force], { safeParamsEnable: 'written' }, ['overvoltageProtectionTime'], true],
  [
    'nobody knows whether it is in force',
    [time, force],
    { overvoltageProtectionTime: 'written' },
    ['overvoltageProtectionTime'],
    true,
  ],
  ['cleared, told by a refusal', [clear], { AFCIClear: 'refused' }, []],
  ['clearing without an answer', [clear], {}, ['AFCIClear'], true],
])('%s', async (_, commands, outcomes, failed, isUnclear = false) => {
  expect(await send(commands, outcomes)).toEqual({ failed, isUnclear, isSent: true });
});

test('a failure that no line tells of is one all the same', async () => {
  await expect(send([force], { safeParamsEnable: 'refused' })).rejects.toThrow();
});

test('beside a value that is not known nothing is sent', async () => {
  const commands: Command[] = [time, { field: 'safeParamsEnable', value: Number.NaN }];
  expect(await send(commands, {})).toEqual({
    failed: ['overvoltageProtectionTime'],
    problem: expect.stringMatching('Nothing was sent'),
    isSent: false,
  });
});

test.each([
  ['all of them', 0b100000, []],
  ['one of them', 0b100010, ['selfCheck']],
  ['nothing', undefined, ['selfCheck', 'GFCI']],
  ['no answer', new Error(), ['selfCheck', 'GFCI']],
])('switches are read back: %s', async (_, held, failed) => {
  const switches: Command = { field: 'customSwitch', value: 34 * 65536 + 32, lines: [line('selfCheck'), line('GFCI')] };
  expect((await send([switches], { customSwitch: 'written' }, held)).failed).toEqual(failed);
});
