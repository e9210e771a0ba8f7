import { plainText } from '@/core/i18n/i18nCore';
import { directConnect } from '@/core/session/sessionGlobals';
import { dataloggerRows } from './dataloggerRows';
import { inverterFields, inverterRows } from './inverterRows';

const hybrid = { sn: 'A110240000130045', deviceRole: 0, antiRefluxState: 1 };
const follower = { ...hybrid, deviceRole: 1 };
const onePhase = { sn: 'A100250000101018', deviceRole: 0, antiRefluxState: 0 };
const threePhase = { sn: 'A100240000312045', deviceRole: 0, antiRefluxState: 0 };

const told = {
  safetySetting: 16,
  workMode: 257,
  batteryMode: 196608,
  batteryCommState: 0,
  MeterStatus: 0,
  connectionUnbalanceOut: 0,
  upPowerPct: '50.0',
  ctRate: 100,
  joinNetType: 0,
};

const valuesOf = (rows: { title: string; value: string }[]) =>
  Object.fromEntries(rows.map(({ title, value }) => [title, value]));

test.each([
  [
    'a hybrid inverter',
    hybrid,
    {
      SN: hybrid.sn,
      'Grid code': 'EN50549',
      'Work mode': 'General mode',
      'Inverter model': 'KXV-10K-25',
      'Rated power': '10.00\u00A0kW',
      'Battery model': 'No battery',
      'BMS communication': 'Normal',
      'Meter communication': 'Abnormal',
      'Unbalanced on-grid output': 'Off',
      'Export limit': 'On',
      'Export power': '5.0\u00A0kW',
    },
  ],
  [
    'a grid-tied inverter with one phase',
    onePhase,
    {
      SN: onePhase.sn,
      'Grid code': 'EN50549',
      'Inverter model': 'QNW-1.5K',
      'Rated power': '1.50\u00A0kW',
      'Export limit': 'Off',
      'CT ratio': '100:1',
    },
  ],
])('%s', (_, device, expected) => {
  Object.assign(directConnect, device);
  expect(valuesOf(inverterRows(device, told, plainText))).toEqual(expected);
});

test('what belongs to the whole system is not told by a follower', () => {
  const titles = inverterRows(follower, told, plainText).map(({ title }) => title);
  expect(titles).not.toContain('Export limit');
  expect(titles).not.toContain('Meter communication');
  expect(inverterFields(follower)).toEqual([
    'safetySetting',
    'workMode',
    'batteryMode',
    'batteryCommState',
    'connectionUnbalanceOut',
  ]);
  expect(inverterFields(threePhase)).toEqual(['safetySetting', 'joinNetType']);
});

test('what was refused or makes no sense stays empty', () => {
  const refused = Object.fromEntries(Object.keys(told).map((name) => [name, null]));
  const known = ['SN', 'Inverter model', 'Rated power', 'Export limit'];
  for (const values of [{}, refused, { safetySetting: 17, workMode: 9, batteryMode: 7 }]) {
    const filled = inverterRows(hybrid, values, plainText).filter(({ value }) => value);
    expect(filled.map(({ title }) => title)).toEqual(known);
  }
  expect(dataloggerRows({ BleMac: 0, CaptureRodsIP: null }, plainText).filter(({ value }) => value)).toEqual([]);
});

test('a datalogger', () => {
  const values = {
    DeviceSN: 'A1L02401006000A6',
    DeviceCheckCode: 'ABC123',
    CommunicationModule: 2,
    CaptureRodsIP: 0xc0a80107,
    BleMac: 0x0a1b2c3d4e5f,
    ModuleFirmwareVersionMain: 3,
    ModuleFirmwareVersionInner: 12,
  };
  expect(dataloggerRows(values, plainText).map(({ value }) => value)).toEqual([
    'A1L02401006000A6',
    'ABC123',
    'T9KF',
    'WIFI',
    '192.168.1.7',
    '0a:1b:2c:3d:4e:5f',
    'V1.03.12',
  ]);
});
