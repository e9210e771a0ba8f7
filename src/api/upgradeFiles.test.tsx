import { firmwareUpgrade } from '@/core/session/sessionGlobals';
import * as files from '@/platform/files';
import apiRequest from './httpClient';
import { firmwarePath, getUpgradeFiles } from './upgradeFiles';

jest.mock('./httpClient', () => ({ __esModule: true, default: jest.fn() }));
jest.mock('@/platform/files', () => ({ ...jest.requireActual('@/platform/files.web'), download: jest.fn() }));

const entry = (firmwareType: string, createTime: string, fileName: string, more = {}) => ({
  ...{ firmwareType, createTime, fileName, mainVersion: 5, subVersion: 17, firmwareFileSize: 4 },
  ossUrl: `https://files.example/${fileName}`,
  ...more,
});

/** Runs one refresh with this list, the files holding these bytes, until nothing more arrives. */
async function refresh(list: object[], content = 'data') {
  jest.mocked(apiRequest).mockResolvedValue(list);
  jest.mocked(files.download).mockImplementation((_, path) => files.append(path, content));
  await getUpgradeFiles();
  await new Promise((resolve) => setTimeout(resolve));
}

const known = () => [firmwareUpgrade.ARM.fileName, firmwareUpgrade.DSP.fileName];
const held = async () => (await files.list(files.cacheDir)).sort();

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(files.download).mockClear();
});

test('the newest file of each kind is fetched, and the one before it goes when it has arrived', async () => {
  await refresh([
    entry('ARM', '2026-01-01', 'arm 1.bin'),
    entry('ARM', '2026-02-01', 'arm 2.bin'),
    entry('DSP', '2026-01-01', 'dsp.bin'),
    entry('BMS', '2026-01-01', 'bms.bin'),
  ]);
  expect(known()).toEqual(['arm 2.bin', 'dsp.bin']);
  expect(await held()).toEqual(['arm%202.bin', 'dsp.bin']);

  await refresh([entry('ARM', '2026-01-15', 'old.bin'), entry('DSP', '2026-03-01', 'dsp 2.bin')]);
  expect(known()).toEqual(['arm 2.bin', 'dsp 2.bin']);
  expect(await held()).toEqual(['arm%202.bin', 'dsp%202.bin']);
  expect(files.download).toHaveBeenCalledTimes(3);
});

test.each([
  ['comes over an open line', entry('ARM', '2027-01-01', 'new.bin', { ossUrl: 'http://files.example/new.bin' })],
  ['has a path in its name', entry('ARM', '2027-01-01', '../new.bin')],
  ['is named after the directory above', entry('ARM', '2027-01-01', '..')],
  ['is not as long as announced', entry('ARM', '2027-01-01', 'new.bin', { firmwareFileSize: 5 })],
])('the present file stays when the new one %s', async (_, newer) => {
  await refresh([newer]);
  expect(known()).toEqual(['arm 2.bin', 'dsp 2.bin']);
  expect(await held()).toEqual(['arm%202.bin', 'dsp%202.bin']);
  expect(await files.exists(firmwarePath('arm 2.bin'))).toBe(true);
});

test('a file that is still arriving is not fetched a second time', async () => {
  const list = [entry('ARM', '2028-01-01', 'slow.bin')];
  jest.mocked(apiRequest).mockResolvedValue(list);
  jest.mocked(files.download).mockReturnValue(new Promise(() => {}));
  await getUpgradeFiles();
  await getUpgradeFiles();
  expect(files.download).toHaveBeenCalledTimes(1);
});
