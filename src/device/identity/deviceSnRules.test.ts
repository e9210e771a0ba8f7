import {
  DeviceTypeValue,
  getDeviceTypeBySn,
  getScanSnType,
  isSameType,
  isSecondDevice,
  isStorageInverter,
} from './deviceSnRules';

jest.mock('@/core/config/build', () => ({ build: { HEADER_KEY: 'VRN' } }));

test.each([
  ['A100250000112048', 'GRID_INVERTER', 'INVERTER'],
  ['A110250000130048', 'STORAGE_INVERTER', 'INVERTER'],
  ['A110250000141018', 'STORAGE_INVERTER', 'SECOND_INVERTER'],
  ['A110250000120028', 'STORAGE_INVERTER', 'CAPTURE_RODS'],
  ['A1M0250000131042', 'SMART_DEVICE_METER', 'SMART_DEVICE_METER'],
  // A smart device is no inverter of series 20 or 30, whatever its characters there.
  ['A1M0240000120042', 'SMART_DEVICE_RMM', null],
  ['A1M0240000130042', 'SMART_DEVICE_RMM', null],
  ['A1M0240000132042', 'SMART_DEVICE', null],
  ['A1A0250000100052', 'CHARGING_STATION', 'CHARGING_STATION'],
  ['11L0250100111042', 'SMART_DEVICE_COLLECTOR', 'SMART_DEVICE_COLLECTOR'],
  ['A1L0250000100022', 'SMART_DEVICE_COLLECTOR', 'SMART_DEVICE_COLLECTOR'],
  ['A1L02501001000A2', 'CAPTURE_RODS', 'CAPTURE_RODS'],
  ['21L0250100110042', '', null],
  ['1100250000105048', 'GRID_INVERTER', 'QPX_Device'],
  ['1100250000105148', 'GRID_INVERTER', null],
  ['A10', '', null],
  ['A100', 'GRID_INVERTER', null],
  ['', '', null],
])('%s: category %p, scanned as %p', (sn, category, kind) => {
  expect([getDeviceTypeBySn(sn), getScanSnType(sn)]).toEqual([category, kind]);
});

test.each([
  ['GRID_INVERTER', 'INVERTER', true],
  ['CHARGING_STATION', 'INVERTER', false],
  ['SMART_DEVICE', 'SMART_DEVICE_METER', true],
  ['SMART_DEVICE_METER', 'SMART_DEVICE', false],
  ['CAPTURE_RODS', 'SMART_DEVICE_COLLECTOR', true],
  ['CAPTURE_RODS', 'CAPTURE_RODS', true],
  ['', 'INVERTER', true],
  ['GRID_INVERTER', '', true],
] as const)('%p fits %p: %p', (actual, expected, fits) => {
  expect(isSameType(actual, expected)).toBe(fits);
});

test('generation and product type', () => {
  expect(['5110250000130048', 'Z110250000130148', 'A110250000141048'].map(isSecondDevice)).toEqual([true, true, false]);
  expect(['A110250000130048', 'A100250000112048', 'A1M0250000131042'].map(isStorageInverter)).toEqual([
    true,
    false,
    false,
  ]);
});

test('some editions draw their inverters with icons of their own', () => {
  expect(DeviceTypeValue.GRID_INVERTER.icon).toBe('icon_odm_device_grid-tied_75');
  expect(DeviceTypeValue.SMART_DEVICE_COLLECTOR.icon).toBe('icon_app_Collector_74');
});
