/*
 * Checks the helpers behind the adding pages with plain values: verdicts on serial numbers and
 * names, the tidying of typed and scanned text, and the list of devices to be added. A verdict is
 * a text key, or undefined when nothing is wrong.
 */
import type { ScanKind } from '@/device/identity/deviceSnRules';
import { nameProblem, newSerialProblem, successorProblem } from './deviceProblems';
import { pendingDevices } from './pendingDevices';
import { withLabel } from './withLabel';
import { withoutBlanks } from './withoutBlanks';

// The three meter numbers share `A1M025000013` and differ in their last four characters: 1142 and
// 2042 pass, 0042 doesn't, so the beginning alone doesn't decide the kind.
test.each<[kind: ScanKind | '', sn: string, problem: string | undefined]>([
  ['INVERTER', 'A110250000130048', undefined],
  ['INVERTER', 'A100250000312045', undefined],
  ['INVERTER', 'A1M0250000131142', 'device.typeError'],
  ['INVERTER', 'a110250000130048', 'device.snFormat'],
  ['INVERTER', 'A11025000013004', 'device.snFormat'],
  ['INVERTER', 'A1102500001300481', 'device.snFormat'],
  // Never given to a device, whatever kind is wanted.
  ['CHARGING_STATION', '1100000000000000', 'device.snIllegality'],
  ['SMART_DEVICE_METER', 'A1M0250000131142', undefined],
  ['SMART_DEVICE_METER', 'A1M0250000130042', 'device.typeError'],
  ['SMART_DEVICE_METER', 'A1M0250000132042', undefined],
  ['SMART_DEVICE_COLLECTOR', 'A1L02501001000A2', undefined],
  ['CAPTURE_RODS', 'A110250000130048', 'device.typeError'],
  ['', 'A110250000130048', undefined],
])('as a new %s, %s has the problem %s', (kind, sn, problem) => {
  expect(newSerialProblem(sn, kind)).toBe(problem);
});

test('an inverter is replaced by another one of its own kind', () => {
  const replaced = 'A110240000641025';
  // This number passes as `INVERTER` above, but a successor is held to the narrower type read from
  // the replaced number.
  expect(successorProblem('A100250000312045', replaced)).toBe('device.typeError');
  expect(successorProblem(replaced, replaced)).toBe('device.snExists');
  expect(successorProblem('A110250000130048', replaced)).toBeUndefined();
});

test('blanks around a pasted number are no part of it', () => {
  const typed = { sn: ' A110250000130048\n', deviceName: 'North roof' };
  expect(withoutBlanks(typed)).toEqual({ sn: 'A110250000130048', deviceName: 'North roof' });
});

// A scanned number without a code clears the old code only if another number stood there. The same
// number or an empty field keeps it.
test.each([
  // typed so far, what is scanned, number and code after it
  [{}, 'A110250000130048-480130', 'A110250000130048', '480130'],
  [{ sn: 'A100250000312045', code: '450312' }, 'A110250000130048 480130', 'A110250000130048', '480130'],
  [{ sn: 'A100250000312045', code: '450312' }, 'A110250000130048', 'A110250000130048', ''],
  [{ sn: 'A110250000130048', code: '480130' }, 'A110250000130048', 'A110250000130048', '480130'],
  [{ sn: '', code: '480130' }, 'A110250000130048', 'A110250000130048', '480130'],
])('%j and the label %s', (typed, text, sn, code) => {
  expect(withLabel({ ...typed, deviceName: 'Roof' }, text)).toEqual({ sn, code, deviceName: 'Roof' });
});

// Both limits, 2 and 200, are allowed lengths. Three blanks would pass by length, so emptiness is
// judged after trimming.
test.each([
  ['', 'device.deviceNameEmpty'],
  ['   ', 'device.deviceNameEmpty'],
  ['a', 'device.deviceNameRule'],
  ['ab', undefined],
  ['a'.repeat(200), undefined],
  ['a'.repeat(201), 'device.deviceNameRule'],
])('the name "%s" has the problem %s', (name, problem) => {
  expect(nameProblem(name)).toBe(problem);
});

test('found devices follow the typed one, each once, and keep what the cloud told of them', () => {
  const typed = { stationId: 'lane', sn: 'A110250000130048', code: '480130', deviceName: 'Roof', meterType: '' };
  const meter = {
    sn: 'A1M0250000131142',
    code: '421311',
    type: 'SMART_DEVICE_METER',
    deviceSource: 'AUTO_FIND',
    slot: 2,
  };
  // Without a number two entries can't be told to be the same, so both stay, and the type is kept
  // as given.
  const nameless = { type: 'CAPTURE_RODS' };
  // The first found device repeats the typed number and the fourth repeats the meter, so both drop
  // out. With 3 devices in the station the typed one counts as the fourth, and the found ones
  // start at 3 + 0 + 2 = 5.
  expect(pendingDevices(typed, [{ sn: typed.sn }, meter, nameless, { ...meter }, nameless], 3)).toEqual([
    { ...typed, deviceSource: 'MANUL_ENTRY', type: 'STORAGE_INVERTER', checked: true },
    { ...meter, stationId: 'lane', deviceName: '#5', checked: true },
    { ...nameless, stationId: 'lane', deviceName: '#6', checked: true },
    { ...nameless, stationId: 'lane', deviceName: '#7', checked: true },
  ]);
});
