import {
  getAPNOptionList,
  getBatteryModelList,
  getCanSetToU,
  getEmergencyStopList,
  getSafeSettingList,
  getWorkModeList,
} from './settingOptionLists';

const series = (code: string, brand = 'A0') => `${brand[0]}1102500001${code}${brand[1]}48`;
const values = (options: readonly { value: number }[]) => options.map(({ value }) => value);

test('grid codes follow the market', () => {
  expect(values(getSafeSettingList('A010250000130048'))).toEqual([4, 5]);
  const abroad = getSafeSettingList(series('30'));
  expect(abroad).toHaveLength(40);
  expect([abroad[0], abroad[28], abroad[29], abroad[39]].map(({ value }) => value)).toEqual([10, 52, 21, 57]);
  expect(getSafeSettingList('A210250000130048')).toEqual([]);
  expect(getSafeSettingList()).toEqual([]);
});

test.each([
  ['30', 3.15, 2.36, false, [257, 258, 259, 512, 260, 1024, 261]],
  ['30', 3.14, 2.36, false, [257, 258, 259, 512]],
  ['30', 3.15, 2.35, false, [257, 258, 259, 512]],
  ['31', 3.15, 2, false, [257, 258, 259, 512, 260, 1024, 261]],
  ['32', 3.15, 2.78, false, [257, 258, 259, 512]],
  ['12', 9, 9, false, [257, 258, 259, 512]],
  ['40', 0, 0, false, [257, 259, 512, 260, 1024, 261]],
  ['41', 0, 0, true, [257, 259, 512]],
])('work modes of series %s, arm %p, dsp %p, direct %p', (code, arm, dsp, direct, modes) => {
  expect(values(getWorkModeList(series(code), { arm, dsp }, direct))).toEqual(modes);
  if (!direct) expect(getCanSetToU(series(code), { arm, dsp })).toBe(modes.includes(1024));
});

test.each([
  ['31', 2.09, [0, 1]],
  ['31', 2.1, [2, 0, 1]],
  ['12', 1.29, [0, 1]],
  ['12', 1.3, [2, 0, 1]],
  ['20', 0, [2, 0, 1]],
])('emergency stop of series %s with arm %p', (code, arm, options) => {
  expect(values(getEmergencyStopList(series(code), { arm }))).toEqual(options);
});

test.each([
  ['31', [0, 15, 16, 17]],
  ['01', [15, 16, 17, 17]],
])('series %s with main ARM 3 to 6 knows %j access points', (code, counts) => {
  expect([3, 4, 5, 6].map((arm) => getAPNOptionList(series(code), arm).length)).toEqual(counts);
});

describe('batteries', () => {
  const names = (brand: string) => getBatteryModelList(series('30', brand)).map(({ text }) => text);
  const common =
    'Aobo_ET,Default HV_1,Dyness,EMS_HV,KordLi_HV,Mint-JKE,No_Battery,Pylon_HV,Soluna_HV,Sunwoda_HV,WeCo_HV';

  test.each([
    ['88', common],
    ['XX', common.replace('Soluna', 'QBS-5150,Soluna')],
    ['D2', common.replace('Soluna', 'Brevalin_HV,Soluna')],
    [
      'ZZ',
      'Aobo_ET,BMZ,DR_HV,Default HV_1,Dyness,EMS_HV,EnerShare,KordLi_HV,Mint-JKE,No_Battery,Pylon_HV,QBS-5150,Brevalin_HV,Soluna_HV,Sunwoda_HV,WeCo_HV',
    ],
    ['87', common.replace('Aobo_ET,', '').replace('Soluna', 'Ravo,Soluna')],
    ['70', 'KordLi_HV'],
  ])('of brand %s, sorted by name', (brand, expected) => {
    expect(names(brand).join()).toBe(expected);
  });

  test('have their code in the register; one brand has its own code', () => {
    expect(getBatteryModelList(series('30', 'Z3'))).toContainEqual({ value: 65537, key: [1, 1], text: 'Brevalin_HV' });
    expect(getBatteryModelList(series('30', '84'))).toEqual([{ value: 720896, key: [11, 0], text: 'Ravo' }]);
    expect(getBatteryModelList(series('30', '87'))).toContainEqual({ value: 983040, key: [15, 0], text: 'Ravo' });
  });
});
