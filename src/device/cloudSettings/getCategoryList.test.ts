import { getCategoryList } from './getCategoryList';
import { getOvershootSlopeValue } from './getOvershootSlopeValue';
import { registersWereRead } from './registersWereRead';

const newest = { firmwareVersion: 0x06050000, internalFirmwareVersion: 0, batteryMode: 65537 };

const menu = (sn: string, user: string, values: Record<string, unknown> = newest, meta = {}) =>
  getCategoryList(sn, user, values, meta)
    .map((card) => card.map(({ key }) => key).join(' '))
    .join(' | ');

const gridTied = 'A100240000112001';
const plus = 'A100240200120011';
const storage = 'A110240000130041';
const secondGeneration = '5110240000130001';

// The standard edition shows the device log to owners as well.
test.each([
  [
    gridTied,
    'DISTRIBUTOR',
    {},
    'basicControll powerControll gridControll featureControllGrid | maintenance | deviceLog',
  ],
  [gridTied, 'OWNER', {}, 'powerControllOwnner | maintenance | deviceLog'],
  [gridTied, 'OWNER', { safetySetting: '28' }, ''],
  [
    'A100240000104011',
    'DISTRIBUTOR',
    {},
    'basicControll powerControll gridControll featureControllGrid | AFCI maintenance | deviceLog',
  ],
  [
    plus,
    'DISTRIBUTOR',
    {},
    'basicControll communication powerControllQ7ZDPlus gridControll featureControllQ7ZDPlus | maintenance | deviceLog',
  ],
  [plus, 'OWNER', {}, 'maintenance | deviceLog'],
  [
    storage,
    'PLANT',
    {},
    'basicControll powerControll gridControll featureControll loadManagement | maintenance batteryList ctCheck | customSwitch | deviceLog',
  ],
  [storage, 'OWNER', { safetySetting: 12 }, 'basicControllOwnner loadManagement | maintenance | deviceLog'],
  [
    storage,
    'OWNER',
    { HardwareVersion1: 0, HardwareVersion2: 0 },
    'basicControllOwnner powerControllOwnner | maintenance | deviceLog',
  ],
  [
    secondGeneration,
    'DISTRIBUTOR',
    {},
    'basicControll powerControll gridControll featureControll | maintenance batteryList | deviceLog',
  ],
  [secondGeneration, 'OWNER', {}, 'basicControllOwnner powerControllOwnner loadManagement | deviceLog'],
  ['A1M0240000110011', 'DISTRIBUTOR', {}, 'smartDeviceParams | deviceLog'],
  ['A1A0240000100031', 'DISTRIBUTOR', {}, ''],
  ['', 'DISTRIBUTOR', {}, ''],
])('menu of %s for %s with %o', (sn, user, values, expected) => {
  expect(menu(sn, user, { ...newest, ...values })).toBe(expected);
});

test('the grid entry leads to the pages that the device has, to all while nothing has been read', () => {
  const pages = (sn: string, values: object = newest) =>
    getCategoryList(sn, 'DISTRIBUTOR', { ...values })[0].find(({ key }) => key === 'gridControll')?.children?.length;
  expect([pages(storage), pages(secondGeneration)]).toEqual([6, 3]);
  expect([pages(storage, {}), pages(storage, { batteryMode: 0 })]).toEqual([6, 5]);
  expect(menu(storage, 'DISTRIBUTOR', newest, { phase: 1 })).not.toContain('ctCheck');
});

test('rows whose registers the device lacks are not shown', () => {
  expect(registersWereRead(['GFCI'], { '25006': '0000' })).toBe(true);
  expect(registersWereRead(['joinStopSOC'], {})).toBe(false);
  expect(registersWereRead(['autoTest', 'OvershootSlope', 'TimingControll'], {})).toBe(true);
  expect(registersWereRead(['jointProtect', 'joinStopSOC'], { '52502': '0001' })).toBe(false);
  expect(registersWereRead(['jointProtect', 'joinStopSOC', 'leaveSOCProtect'], { '52502': '0001' })).toBe(true);
});

test('texts of the frequency curve', () => {
  const curve = {
    OverFrequencyLoadReductionStartFrequencyPowerForFP: '100.0',
    OverFrequencyLoadReductionEndFrequencyPowerForFP: '0.0',
    OverFrequencyLoadReductionStartFrequencyForFP: '50.50',
    OverFrequencyLoadReductionEndFrequencyForFP: '51.50',
  };
  expect(getOvershootSlopeValue(curve)).toBe('100.00');
  expect(getOvershootSlopeValue({ ...curve, OverFrequencyLoadReductionEndFrequencyForFP: '50.50' })).toBe('--');
  expect(getOvershootSlopeValue({})).toBe('--');
  const flat = {
    OverFrequencyLoadReductionEndFrequencyPowerForFP: '95.9',
    OverFrequencyLoadReductionEndFrequencyForFP: '54.50',
  };
  expect(getOvershootSlopeValue({ ...curve, ...flat })).toBe('1.03');
});
