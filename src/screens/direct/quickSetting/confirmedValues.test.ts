import type { SettingContext } from '@/device/settings/settingTypes';
import { confirmedValues } from './confirmedValues';

test.each([
  ['a grid code that was never set', { safetySetting: 0xffff }, {}, {}],
  ['a battery model that was never set', { batteryMode: 0xffffffff }, {}, {}],
  [
    'what the device has',
    { safetySetting: 12, batteryMode: 12 * 0x10000 },
    {},
    { safetySetting: 12, batteryMode: 786432 },
  ],
  ['what was chosen instead', { safetySetting: 0xffff }, { safetySetting: 12 }, { safetySetting: 12 }],
  ['what is off', { compensate: 0, powerFromGrid: '' }, {}, {}],
])('going on, and %s', (_, held: Record<string, number | string>, edits, expected) => {
  const context = { read: (code: string) => held[code] } as unknown as SettingContext;
  const sections = [{ options: Object.keys(held) as 'safetySetting'[] }];
  expect(confirmedValues({ sections, context, edits })).toEqual(expected);
});
