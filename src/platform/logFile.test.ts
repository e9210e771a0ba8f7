import * as files from './files';
import { createLog } from './log';
import { start } from './logFile';

jest.mock('./files', () => ({ ...jest.requireActual('./files.web') }));

const current = `${files.documentsDir}logRNFS.txt`;
const older = `${files.documentsDir}logRNFS.older.txt`;
const read = async (path: string) => new TextDecoder().decode(await files.readBytes(path));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('keeps the lines in order, never fills the phone and outlives a full disk', async () => {
  start();
  const log = createLog('link');

  log.info('first');
  log.info('second');
  await jest.advanceTimersByTimeAsync(500);
  log.info('third');
  await jest.advanceTimersByTimeAsync(500);
  expect(await read(current)).toMatch(/^\S+ info link: first\n\S+ info link: second\n\S+ info link: third\n$/);

  jest.spyOn(files, 'append').mockRejectedValueOnce(new Error('No space left'));
  log.info('lost');
  await jest.advanceTimersByTimeAsync(500);

  for (let round = 0; round < 30; round++) {
    log.info('x'.repeat(100_000));
    await jest.advanceTimersByTimeAsync(500);
  }
  log.info('last');
  await jest.advanceTimersByTimeAsync(500);
  expect(await read(current)).toContain('link: last\n');
  expect((await files.size(current)) + (await files.size(older))).toBeLessThan(2_300_000);
  expect(await files.size(older)).toBeGreaterThan(1_000_000);
});
