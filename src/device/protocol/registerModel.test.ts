import { ByteUtil } from './ByteUtil';
import { CommandRequest } from './CommandRequest';
import { CRC16 } from './CRC16';
import { dataNodes } from './dataNodes';
import { type RegisterField, registerAddressMap } from './registerAddressMap';
import { DataNode, getRegistersByFieldNames, keepDecimals, keepDecimalsHttp } from './registerModel';
import { decodeRun, registerRuns, writeSectors } from './registerRuns';

const bytes = new ByteUtil();
const ascii = (text: string) => bytes.str2UintByteArray(text);
const hex = (data: Uint8Array) => bytes.uintArray2Str(data);

test('frames end in the check bytes that devices expect', () => {
  expect(hex(new CRC16().CRC16(ascii('123456789'), 9))).toBe('374b');
  expect(hex(new CommandRequest().rtu03(10000, 8))).toBe('0103271000084f7d');
});

test('bytes and numbers, there and back', () => {
  expect(bytes.bytesToNumber(Uint8Array.of(255, 255, 255, 255, 255, 255))).toBe(2 ** 48 - 1);
  expect([0xfffe, 0x8000].map((word) => bytes.bytesToIntNumber(bytes.numToUint8Array(word, 2)))).toEqual([-2, -32768]);
  expect(hex(bytes.numToUint8Array(-2, 6))).toBe('fffffffffffe');
  expect([...bytes.numToUint8Array(bytes.ipToDecimal('192.168.1.20'), 4)]).toEqual([192, 168, 1, 20]);
});

const register = (scale: string, type = 'I') => {
  const [gain, decimal] = scale.split('_');
  return { startAddress: 1, size: 2, type, gain, decimal };
};

test.each([
  ['1000_2', 12345, '12.34'],
  ['1000_2', -12345, '-12.34'],
  ['1000_2', -4, '0.00'],
  ['1000', 2 ** 32 - 1, '4294967.295'],
  ['10', -5, '-0.5'],
  ['10', 0, '0.0'],
  ['16', 100, '6.2'],
  ['0.2', 3, '15.0'],
  ['0.01', 7, '700.00'],
  ['2', 7, '3'],
  ['2', -1, '0'],
  ['10_0', 125, '13'],
  ['10_0', 124, '12'],
  ['10_0', -125, '-13'],
  ['10_0', -4, '0'],
  ['1', 5, 5],
  ['1_0', 5, 5],
  ['', 5, 5],
])('the scale "%s" shows %p as %p', (scale, raw, shown) => {
  expect(keepDecimals(raw, register(scale))).toBe(shown);
});

test.each([
  ['10', 123, undefined, 12.3],
  ['10', 123, '[0.000, 5.000]', '12.300'],
  ['10', -129, '[0, 5]', -12],
  ['22.624', 1000, '[11.50, 230]', '44.20'],
  ['2', 25, '[0.0, 5]', '12.5'],
  ['1', 7, '[0.00, 5]', 7],
])('through the cloud the scale "%s" shows %p with the range %p as %p', (scale, raw, range, shown) => {
  expect(keepDecimalsHttp(raw, register(scale), range)).toBe(shown);
});

test('a value to write fills its registers exactly, or there is none', () => {
  const node = (value: unknown, isText = false) => hex(new DataNode(1, 2, value, isText).hex);
  expect([node(-2), node('65536'), node(true), node('Küche'.slice(0, 4), true)]).toEqual([
    'fffffffe',
    '00010000',
    '00000001',
    '4bfc6368',
  ]);
  for (const value of ['', '1e3', 0.5, 2 ** 32, Number.POSITIVE_INFINITY])
    expect(() => node(value)).toThrow(RangeError);
  for (const value of ['Küche', '网络', null]) expect(() => node(value, true)).toThrow(RangeError);
});

test('runs join neighbours, but no more than one frame can carry', () => {
  expect(getRegistersByFieldNames(['SN', 'nonsense', 'DeviceSN', 'RSSI'])).toEqual(['10000', '60000', '60103']);
  expect(registerRuns(getRegistersByFieldNames(['firmwareVersion', 'internalFirmwareVersion', 'SN']))).toEqual([
    { address: 10000, count: 8 },
    { address: 10011, count: 4 },
  ]);
  const lists = Array.from({ length: 10 }, (_, i) => `CaptureRodsWiFiList${i + 1}`);
  expect(registerRuns(getRegistersByFieldNames(lists)).map(({ count }) => count)).toEqual([100, 100, 100, 100, 100]);

  const { nodes } = dataNodes(Object.fromEntries(lists.map((name) => [name, 'x'])));
  const sectors = writeSectors(nodes);
  expect(sectors.map(({ startAddress, endAddress }) => endAddress - startAddress + 1)).toEqual([
    100, 100, 100, 100, 100,
  ]);
  expect(sectors.every(({ value }) => value.length === 200)).toBe(true);
});

test('a run is read field by field, over registers that nobody knows', () => {
  const values = {};
  decodeRun({ address: 25099, count: 5 }, Uint8Array.of(9, 9, 0, 1, 0, 2, 0, 3, 0xff, 0xfe), values);
  expect(values).toMatchObject({ antiRefluxState: 1, upPowerPct: '-0.2' });
});

test.each<[RegisterField, number[], string]>([
  ['Battery_V', [512], '51.2'],
  ['Battery_I', [0xfff6], '-1.0'],
  ['Battery_P', [0xffff, 0xfb50], '-1.20'],
  ['SOC', [8700], '87.00'],
  ['Vpv1', [6203], '620.3'],
  ['PpvInput', [0, 5160], '5.16'],
  ['Vgrid_PhaseA', [2304], '230.4'],
  ['Fgrid', [5001], '50.01'],
  ['Pac', [0, 4980], '4.98'],
  ['PmeterTotal', [0xffff, 0xfc18], '-1.00'],
  ['Eday', [0, 123], '12.3'],
  ['Etotal', [1, 0], '6553.6'],
  ['temperature', [415], '41.5'],
  ['upPowerPct', [500], '50.0'],
  ['joinStopSOC', [100], '10.0'],
])('%s is read from %p as %s', (name, words, shown) => {
  const values: Record<string, unknown> = {};
  const data = Uint8Array.from(words.flatMap((word) => [word >> 8, word & 255]));
  decodeRun({ address: Number(registerAddressMap[name]), count: words.length }, data, values as never);
  expect(values[name]).toBe(shown);
});
