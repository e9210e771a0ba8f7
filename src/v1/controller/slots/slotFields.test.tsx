import type { SettingConfigItem } from '../types';
import { isAsSent, slotCheck } from './slotFields';
import type { SlotLayout } from './slotRules';

const layout = { list: 'LoadManagerTimeArray', start: 'from', end: 'to', shortest: 30 } as SlotLayout;
const item = (settingCode: string): SettingConfigItem => ({ settingCode, settingValueType: 'hhmm' });
const settingMap = { from: item('from'), to: item('to') };

test.each([
  ['--:--', '06:00', ['notEmpty', undefined]],
  ['05:00', '', [undefined, 'notEmpty']],
  ['05:00', '05:10', ['timeOver30', 'timeOver30']],
  ['05:00', '06:00', [undefined, undefined]],
])('from "%s" to "%s"', (from, to, faults) => {
  const check = slotCheck({ settingMap }, [], layout);
  const textOf = (code: string) => (code === 'from' ? from : to);
  expect(['from', 'to'].map((code) => check?.(code, textOf))).toEqual(faults);
});

const items = [
  { ...settingMap.from, value: '05:00' },
  { ...settingMap.to, value: '06:00' },
];
const slot = (from: string, to: string) => ({ id: 1, enable: true, from, to });
const all = ['TimeGroupEnableSwitch', 'from', 'to'];

test.each([
  ['all of it, though nothing was confirmed', slot('05:00', '06:00'), all, undefined, true],
  ['nothing of it, and nothing was confirmed', slot('12:00', '14:00'), all, undefined, false],
  ['a part of it, and nothing was confirmed', slot('05:00', '14:00'), all, undefined, false],
  ['all but what was refused', slot('05:00', '14:00'), ['to'], undefined, true],
  ['something else than was confirmed', slot('12:00', '14:00'), ['to'], undefined, false],
  ['what it held before', slot('04:00', '06:00'), all, slot('04:00', '07:00'), true],
  ['neither that nor what was sent', slot('12:00', '06:00'), all, slot('04:00', '07:00'), false],
])('a place that holds %s', (_, now, failedKeyList, before, isOurs) => {
  expect(isAsSent(now, { id: 1, items, failedKeyList, before })).toBe(isOurs);
});
