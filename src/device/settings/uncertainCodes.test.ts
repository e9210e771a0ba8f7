import { CloudError } from '@/api/CloudError';
import { StorageUtils } from '@/core/session/StorageUtils';
import type { WriteOutcomes } from './source';
import { uncertainCodes, writeCommands } from './uncertainCodes';

const { signal } = new AbortController();

const write = (
  code: 'LoadControlMode' | 'quickSwitch' | 'overvoltageProtectionTime',
  force: 'Do1Value' | 'safeParamsEnable',
  outcomes: Promise<WriteOutcomes>,
) =>
  writeCommands(
    { key: 'direct A1', read: async () => ({ values: {} }), write: () => outcomes },
    [
      { field: code, value: 1, lines: [{ code, title: code }] },
      { field: force, value: 1 },
    ],
    signal,
  );

const known = () => uncertainCodes({ key: 'cloud A1' });

test('an output that went to another use is not fetched back for what was not put into force', async () => {
  const use = (code: 'LoadControlMode' | 'quickSwitch', output: 'written' | 'refused') =>
    write(code, 'Do1Value', Promise.resolve({ [code]: 'written', Do1Value: output }));
  await use('LoadControlMode', 'refused');
  expect(await known()).toEqual(['LoadControlMode']);
  await use('quickSwitch', 'written');
  expect(await known()).toEqual([]);
});

test.each<[string, WriteOutcomes, boolean]>([
  ['written, but not put into force', { overvoltageProtectionTime: 'written', safeParamsEnable: 'refused' }, true],
  ['written, and nobody knows the rest', { overvoltageProtectionTime: 'written' }, true],
  ['refused', { overvoltageProtectionTime: 'refused' }, false],
  ['in force', { overvoltageProtectionTime: 'written', safeParamsEnable: 'written' }, false],
])('a time that the device itself was told counts through the cloud too: %s', async (_, outcomes, isUncertain) => {
  await write('overvoltageProtectionTime', 'safeParamsEnable', Promise.resolve(outcomes));
  expect(await known()).toEqual(isUncertain ? ['overvoltageProtectionTime'] : []);
  await write(
    'overvoltageProtectionTime',
    'safeParamsEnable',
    Promise.resolve({ overvoltageProtectionTime: 'written', safeParamsEnable: 'written' }),
  );
});

test.each([
  ['refused', []],
  ['no answer', ['overvoltageProtectionTime']],
] as const)('the cloud itself has failed: %s', async (problem, expected) => {
  const sent = write('overvoltageProtectionTime', 'safeParamsEnable', Promise.reject(new CloudError(problem, 'text')));
  await expect(sent).rejects.toThrow();
  expect(await known()).toEqual(expected);
});

test('a time that is written again before the first answer stays uncertain when the second one is lost', async () => {
  const time = 'overvoltageProtectionTime';
  let answer = (_: WriteOutcomes) => {};
  const first = write(time, 'safeParamsEnable', Promise.resolve({ [time]: 'written', safeParamsEnable: 'written' }));
  const second = write(time, 'safeParamsEnable', new Promise((resolve) => (answer = resolve)));
  await first;
  expect(await known()).toEqual([time]);
  answer({ [time]: 'written' });
  await second;
  expect(await known()).toEqual([time]);
});

test('what was being written when the app ended is uncertain at the next start', async () => {
  const stored = new Map<string, string>();
  const localStorage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  };
  Object.assign(globalThis, { localStorage });
  void write('overvoltageProtectionTime', 'safeParamsEnable', new Promise(() => {}));
  await new Promise(setImmediate);
  await jest.isolateModulesAsync(async () => {
    const next: typeof import('./uncertainCodes') = require('./uncertainCodes');
    expect(await next.uncertainCodes({ key: 'cloud A1' })).toEqual(['overvoltageProtectionTime']);
  });
});

test('a storage that does not answer holds up nothing', async () => {
  const get = jest.spyOn(StorageUtils, 'get').mockReturnValue(new Promise(() => {}));
  const outcomes = { power: 'written' } as const;
  const device = { key: 'cloud A2', read: async () => ({ values: {} }), write: async () => outcomes };
  expect(await writeCommands(device, [{ field: 'power', value: 0 }], signal)).toBe(outcomes);
  get.mockRestore();
});
