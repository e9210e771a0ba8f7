import { directWay } from './directWay';
import { fitsField } from './fitsField';
import { splitCode } from './splitCode';
import { stationWay } from './stationWay';

test.each([
  ['A110250000130048', 'A110250000130048', ''],
  ['A110250000130048-123456', 'A110250000130048', '123456'],
  ['A110250000130048,123456,x', 'A110250000130048', '123456'],
  ['A110250000130048-12-34', 'A110250000130048', '12-34'],
  ['A110250000130048 123456', 'A110250000130048 123456', ''],
])('%s', (text, sn, code) => {
  expect(splitCode(text)).toEqual({ sn, code });
});

test.each([
  // what, serial number, the way with Bluetooth on and off, the way into a station
  ['inverter', 'A110250000130048', 'bluetooth', 'others', { form: 'INVERTER' }],
  ['inverter of the second generation', 'A110250000141018', 'bluetooth', 'bluetooth', 'bluetooth'],
  ['datalogger', 'A1L02501001000A2', 'bluetooth', 'bluetooth', 'bluetooth'],
  ['meter', 'A1M0250000131142', 'none', 'none', { form: 'SMART_DEVICE_METER' }],
  ['charger', 'A1A0250000100052', 'none', 'none', { form: 'CHARGING_STATION' }],
  ['meter of an unknown kind', 'A1M0250000130042', undefined, undefined, 'refused'],
  ['unknown device', '21L0250100110042', undefined, undefined, undefined],
  ['communication stick', 'ABC123456789', 'wifi', 'wifi', 'refused'],
  ['check code', '123456', undefined, undefined, 'refused'],
])('%s %s', (_what, sn, withBluetooth, without, way) => {
  expect([directWay(sn, true), directWay(sn, false), stationWay(sn)]).toEqual([withBluetooth, without, way]);
});

const serial = 'A110250000130048';

test.each([
  // a code in view, the fields that take it
  [serial, ['SN']],
  [`${serial}-123456`, ['SN', 'SNandCode']],
  [`${serial} 123456`, ['SN', 'SNandCode']],
  [`${serial}--123456`, []],
  [`${serial}123456`, []],
  [`${serial}-12345`, []],
  [serial.toLowerCase(), []],
  ['123456', ['checkCode']],
  ['1234567', []],
])('%s is for %j', (text, fields) => {
  const all = ['SN', 'checkCode', 'SNandCode'] as const;
  expect(all.filter((field) => fitsField(field, text))).toEqual(fields);
});
