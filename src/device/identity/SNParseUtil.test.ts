import { InverterTypeEnum as Type } from '@/core/enums/InverterTypeEnum';
import { is2Generation } from '@/core/format/formatHelpers';
import { getElement } from './DeviceSNTypeUtil';
import { families, type Series } from './families';
import { modelBlocks } from './modelBlocks';
import { SNParseUtil } from './SNParseUtil';

/** Serial numbers are written with blanks around series, second brand character, power code and month. */
const parse = (sn: string) => new SNParseUtil().parse(sn.replaceAll(' ', ''));

describe('inverters', () => {
  test.each([
    ['A1002500001 01 0 1 8', 'QNW-1.5K', '1.50kW', 1, 1, Type.GRID_INVERTER],
    ['A1002500001 02 0 1 8', 'QNW-3.6K', '3.60kW', 1, 2, Type.GRID_INVERTER],
    ['A1002500001 02 0 A 8', 'QNW-3.6K', '3.60kW', 1, 1, Type.GRID_INVERTER],
    ['A1002500001 03 0 3 8', 'QNW-10K', '10.00kW', 1, 2, Type.GRID_INVERTER],
    ['A1002500001 04 0 4 8', 'QNW-5K', '5.00kW', 1, 2, Type.GRID_INVERTER],
    ['A1002500001 12 0 4 8', 'QNV-10K', '10.00kW', 3, 2, Type.GRID_INVERTER],
    ['A1002500001 12 0 9 8', 'QNV-25K', '25.00kW', 3, 3, Type.GRID_INVERTER],
    ['A1002500001 16 0 9 8', 'QNV-75K-HP', '75.00kW', 3, 4, Type.GRID_INVERTER],
    ['A1002500001 20 0 2 8', 'Q7ZD-3.3K', '3.30kW', 1, 1, Type.GRID_INVERTER],
    ['A1002500001 21 0 5 8', 'QNV-150K-HP', '150.00kW', 3, 10, Type.GRID_INVERTER],
    ['A1102500001 30 0 4 8', 'KXV-10K-25', '10.00kW', 3, 2, Type.STORAGE_INVERTER],
    ['A1102500001 31 0 2 8', 'KXW-4.2K-30', '4.20kW', 1, 2, Type.STORAGE_INVERTER],
    ['A1102500001 31 0 8 8', 'KXW-3K-30', '3.00kW', 1, 1, Type.STORAGE_INVERTER],
    ['A1102500001 31 0 3 8', 'N/A', '--', 1, 2, Type.STORAGE_INVERTER],
    ['A1102500001 32 0 5 8', 'KXV-40K-100-P', '40.00kW', 3, 4, Type.STORAGE_INVERTER],
    ['A1102500001 40 0 0 8', 'K2XW-3K', '3.00kW', 1, 1, Type.STORAGE_INVERTER],
    ['A1102500001 41 0 1 8', 'K2XV-29.9K-150', '29.90kW', 3, 4, Type.STORAGE_INVERTER],
    ['51102500001 31 0 3 8', 'KDS-4.6KW-1P', '4.60kW', 1, 2, Type.STORAGE_INVERTER],
    ['B1102500001 32 2 0 8', 'HLT-25K-100', '25.00kW', 3, 4, Type.STORAGE_INVERTER],
    ['91102500001 30 4 3 8', 'BR-3P8K4G-HE', '--', 3, 2, Type.STORAGE_INVERTER],
  ])('%s is a %s', (sn, parentBrand, standardPower, xiang, lu, productType) => {
    expect(parse(sn)).toMatchObject({
      parentBrand,
      subBrand: parentBrand,
      standardPower,
      xiang,
      lu,
      productType,
      region: '国外',
      year: '25',
      month: '8',
    });
  });

  test.each([
    ['an unknown brand', 'X1102500001 30 9 4 8', '--', 'KXV-10K-25', '10.00kW'],
    ['an unknown brand of a series that starts with a partner', 'A1002500001 02 5 2 8', '--', 'LDS2M-4.2kW', '4.20kW'],
    ['a brand that hides its model names', '91002500001 01 D 5 8', 'LEDRANO', '--', '3.30kW'],
    ['an unknown series', 'A1002500001 99 0 1 8', 'SN ERROR！', 'SN ERROR！', '--'],
  ])('%s', (_, sn, brand, parentBrand, standardPower) => {
    expect(parse(sn)).toMatchObject({ brand, parentBrand, standardPower });
  });
});

test.each([
  ['A1M02500001 31 0 4 2', 'QMK-MA(3P)', Type.SMART_DEVICE_METER],
  ['Z1M02501001 31 0 4 2', 'ZK-5A(3P)', Type.SMART_DEVICE_METER],
  ['Z1M02501001 21 0 4 2', '', Type.SMART_DEVICE_METER],
  ['A1M02400001 30 0 4 2', undefined, null],
  ['51L02500001 99 0 4 2', 'Datacell1000', Type.SMART_DEVICE_COLLECTOR],
  ['A1L02500001 00 0 2 2', 'QDL-1000(4G-EU)', Type.SMART_DEVICE_COLLECTOR],
  ['A1L02501001 00 0 A 2', 'T9KF', Type.CAPTURE_RODS],
  ['21L02501001 10 0 A 2', '', null],
  ['A1A02500001 00 0 5 2', undefined, Type.CHARGING_STATION],
])('%s is no inverter', (sn, parentBrand, productType) => {
  const info = parse(sn);
  expect([info.parentBrand, info.productType, info.standardPower]).toEqual([parentBrand, productType, undefined]);
});

test('a serial number may stand between hyphens; an empty one tells nothing', () => {
  expect(parse('SN-A110250000130048-X')).toEqual(parse('A110250000130048'));
  expect(parse('')).toEqual({ afterSales: '0' });
});

test('each family has models, and each model is described and stands there once', () => {
  const withModels = modelBlocks.map(([, , series]) => series);
  expect(Object.keys(families).filter((series) => !withModels.includes(series as Series))).toEqual([]);

  const models = modelBlocks.flatMap(([, brand, series, byPower]) =>
    Object.entries(byPower).map(([power, name]) => ({
      name,
      sn: `${brand[0]}1102500001${series}${brand[1]}${power}8`,
    })),
  );
  const isDescribed = ({ xiang, lu }: ReturnType<typeof parse>) => !!xiang && !!lu;
  expect(models.filter(({ sn }) => !isDescribed(parse(sn))).map(({ name }) => name)).toEqual([]);
  const serials = models.map(({ sn }) => sn);
  expect(models.filter(({ sn }, index) => serials.indexOf(sn) < index).map(({ name }) => name)).toEqual([]);
});

test('`is2Generation` lies too deep to ask the families, and still agrees with them', () => {
  const isLater = (series: string) => ['small', 'secondHybrid'].includes(families[series as Series].kind);
  const all = Object.keys(families);
  expect(all.filter((series) => is2Generation(`A1102500001${series}018`))).toEqual(all.filter(isLater));
});

test('an unknown brand finds the first model in the order of the catalogue', () => {
  const nearest = (series: string, powers: string) =>
    [...powers].map((p) => getElement(series, p, '?', '?').parentBrand);
  expect(nearest('02', '1245')).toEqual(['QNW-3.6K', 'LDS2M-4.2kW', 'LDS2M-5.5kW', 'LDS2M-6.6kW']);
  expect(nearest('12', '4568')).toEqual(['QNV-10K', 'JST-12K', 'JST-15K', 'JST-20K']);
  expect(nearest('12', '9ABCD')).toEqual(['JST-25K', 'JST-8K-P', 'JST-10K-P', 'JST-12K-P', 'JST-15K-P']);
});
