import { directConnect } from '@/core/session/sessionGlobals';
import { readFields, writeFields } from '../link/fields';
import { directSource } from './directSource';

jest.mock('../link/fields', () => ({ readFields: jest.fn(), writeFields: jest.fn() }));

const sn = 'A110240000130041';
const { signal } = new AbortController();

beforeEach(() => {
  Object.assign(directConnect, { sn, armVer: 6, dspVer: 5, deviceRole: 0, antiRefluxState: 0 });
});

test('what the device tells is shown as people read it, and the session hears of it', async () => {
  jest.mocked(readFields).mockResolvedValue({
    antiRefluxState: 1,
    deviceRole: 2,
    systemRatedPower: 20000,
    upPowerPct: '50.0',
    safetySetting: 12,
    overvoltageProtectionTime: 10,
    undervoltageProtectionTime: 65535,
    OffGridParallelNumber: 65535,
    // One register alone, whose last digits are not shown, and two that hold 65.535 kVA.
    quMinPfLimit: '65.5',
    DieselNameplatePower: '65.535',
    customSwitch: 32,
    MPPTScanning: 21,
    wifiName: 'Home\0\0',
  });
  const { values } = await directSource().read(['upPowerPct', 'GFCI', 'selfCheck'], signal);
  expect(jest.mocked(readFields).mock.calls[0][0]).toEqual(['upPowerPct', 'customSwitch']);
  expect(values).toMatchObject({
    upPowerPct: '10.0',
    overvoltageProtectionTime: 200,
    undervoltageProtectionTime: '',
    OffGridParallelNumber: '--',
    quMinPfLimit: '',
    DieselNameplatePower: '65.535',
    GFCI: 1,
    selfCheck: 0,
    // Beyond its four inputs the word is written as 0.
    MPPTScanning: 5,
    wifiName: 'Home',
  });
  expect(directConnect).toMatchObject({ deviceRole: 2, antiRefluxState: 1 });
});

test('a page of another device neither reads nor writes', async () => {
  const source = directSource();
  directConnect.sn = 'A110240000130051';
  await expect(source.read(['delay'], signal)).rejects.toThrow();
  await expect(source.write({ delay: 60 }, signal)).rejects.toThrow();
  expect(writeFields).not.toHaveBeenCalled();
});
