import { InverterTypeEnum as Type } from '@/core/enums/InverterTypeEnum';
import { getCurrentDeviceInfo } from './getCurrentDeviceInfo';
import { getDeviceType } from './getDeviceType';
import { getProtectTimeCoeffBySafetyCode } from './getProtectTimeCoeffBySafetyCode';
import { getUpPowerPctRange } from './getUpPowerPctRange';
import { isLegalValue } from './isLegalValue';
import { getRatedPower } from './ratedPower';

test.each([
  ['A100250000112048', Type.GRID_INVERTER],
  ['A110250000130048', Type.STORAGE_INVERTER],
  ['A1L02501001000A2', Type.SMART_DEVICE_COLLECTOR],
  ['A1M0250000131042', Type.SMART_DEVICE_METER],
  ['A1M0250000130042', Type.SMART_DEVICE_RMM],
  ['A1M0250000132042', Type.SMART_DEVICE],
  ['A1A0250000100052', Type.CHARGING_STATION],
  ['A1X0250000100052', Type.UNKNOWN],
  ['A10', Type.UNKNOWN],
])('%s has type %p', (sn, type) => {
  expect(getDeviceType(sn)).toBe(type);
});

test('a device is described by the meta file, else by its serial number', () => {
  const metaList = [{ series: '30', bit15_4: { phase: 3, route: 2, capacity: 10500 } }];
  const storage = { deviceType: Type.STORAGE_INVERTER, modelType: '' };
  expect(getCurrentDeviceInfo('A110250000130048', metaList)).toEqual({
    ...storage,
    phase: 3,
    route: 2,
    capacity: 10500,
  });
  expect(getCurrentDeviceInfo('A110250000130038', metaList)).toEqual({
    ...storage,
    phase: 3,
    route: 2,
    capacity: 8000,
  });
  expect(getCurrentDeviceInfo('A110250000131028')).toEqual({ ...storage, phase: 1, route: 2, capacity: 4200 });
  expect(getCurrentDeviceInfo('A110250000131038').capacity).toBeUndefined();
  const meter = { deviceType: Type.SMART_DEVICE_METER, modelType: 'QMK-5A(3P)' };
  expect(getCurrentDeviceInfo('A1M0250100131042')).toEqual(meter);
});

test('the rated power is the one the server gives, else that of the model; before it was asked it is unknown', () => {
  expect(getRatedPower('A110250000130048')).toBeUndefined();
  expect(getRatedPower('A110250000130048', 9.5)).toBe(9.5);
  expect(getRatedPower('A110250000130048', null)).toBe(10);
  expect(getRatedPower('A110250000131038', 0)).toBeUndefined();
});

test.each([
  ['A110250000130048', 10, -1, 50],
  ['A110250000131028', 4.2, -0.4, 21],
  ['A110250000131028', 8.5, -0.9, 42.5],
  ['5110250000130048', 10, 0, 10],
  ['6110250000130048', 10, 0, 10],
])('%s with %p kW may feed in %p to %p kW', (sn, rated, start, end) => {
  expect(getUpPowerPctRange(sn, rated)).toEqual({ start, end });
});

test.each([
  [11, 0.06],
  ['39', 0.06],
  [12, 0.05],
  [undefined, 0.05],
])('grid code %p has %p periods in a millisecond', (safetySetting, periods) => {
  expect(getProtectTimeCoeffBySafetyCode({ safetySetting })).toBe(periods);
});

test.each([
  ['3', 1.4, true, '[1.4, 7.0]'],
  ['6', 7.1, false, '[1.4, 7.0]'],
  ['7', 4.1, false, '[4.2, 11.0]'],
  ['5', 22, true, '[4.2, 22.0]'],
  ['5', Number.NaN, true, '[4.2, 22.0]'],
  ['1', 99, true, ''],
])('a charger of power code %s with %p kW: %p', (power, kw, valid, message) => {
  expect(isLegalValue(`A1A02500001000${power}2`, kw)).toEqual({ valid, message });
});
