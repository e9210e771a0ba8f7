import {
  hasAFCIFunc,
  hasBaterryListFun,
  hasCommunicationFunc,
  hasCustomSwitchFunc,
  hasFeatrueParamsOfGridInverter,
  newAndOldMachines,
} from './deviceFeatures';

/** The firmware words of ARM 6.01 and DSP 4.00, and so on. */
const firmware = (arm: number, dsp: number, subArm = 0) => ({
  firmwareVersion: arm * 2 ** 24 + dsp * 2 ** 16,
  internalFirmwareVersion: subArm * 2 ** 24,
});

const series = (code: string) => `A1102500001${code}048`;

test.each([
  [hasCustomSwitchFunc, '30', firmware(6, 4), true],
  [hasCustomSwitchFunc, '30', firmware(7, 3), false],
  [hasCustomSwitchFunc, '32', firmware(5, 5), true],
  [hasCustomSwitchFunc, '41', firmware(3, 1), false],
  [hasCustomSwitchFunc, '12', firmware(9, 9), false],
  [hasCustomSwitchFunc, '30', firmware(200, 4), true],
  [hasAFCIFunc, '04', firmware(4, 2), true],
  [hasAFCIFunc, '04', firmware(4, 1), false],
  [hasAFCIFunc, '02', firmware(4, 2), false],
  [hasBaterryListFun, '30', { ...firmware(2, 0), batteryMode: 65537 }, true],
  [hasBaterryListFun, '30', { ...firmware(1, 0), batteryMode: 65537 }, false],
  [hasBaterryListFun, '30', { ...firmware(2, 0), batteryMode: 196608 }, false],
  [hasFeatrueParamsOfGridInverter, '12', firmware(0, 0, 10), true],
  [hasFeatrueParamsOfGridInverter, '12', firmware(0, 0, 9), false],
  [hasFeatrueParamsOfGridInverter, '20', {}, true],
  [hasFeatrueParamsOfGridInverter, '16', firmware(5, 5), false],
])('%p of series %s with %j is %p', (has, code, values, expected) => {
  expect(has(values, series(code))).toBe(expected);
});

test('choice of the mobile access point, and the plus variant of series 20', () => {
  const values = { ...firmware(2, 0), CommunicationMode: 0x0105 };
  expect(hasCommunicationFunc(values, series('31'))).toEqual({ APNRule: true, Q7ZDPlus: false });
  expect(hasCommunicationFunc({ ...values, CommunicationMode: 0x0106 }, series('31')).APNRule).toBe(false);
  expect(hasCommunicationFunc({ ...values, ...firmware(1, 0) }, series('31')).APNRule).toBe(false);
  expect(hasCommunicationFunc(values, 'A100250200120028')).toEqual({ APNRule: false, Q7ZDPlus: true });
  expect(hasCommunicationFunc(values, '')).toEqual({ APNRule: false, Q7ZDPlus: false });
});

test('an older machine has no hardware versions; one that was not read is none', () => {
  const old = { HardwareVersion1: 0, HardwareVersion2: 0 };
  expect(newAndOldMachines(series('30'), old)).toBe(true);
  expect(newAndOldMachines(series('30'), { ...old, HardwareVersion2: 1 })).toBe(false);
  expect(newAndOldMachines(series('30'), {})).toBe(false);
  expect(newAndOldMachines(series('31'), old)).toBe(false);
});
