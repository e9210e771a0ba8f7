import { settingMap as cloudSettings } from '../cloudSettings/settingMap';
import { settingMap as directSettings } from '../directSettings/settingMap';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { number, toggle } from './settingBuilders';
import { bySeries, is, serial, version } from './settingConditions';
import type { SettingSection, SettingTable } from './settingTypes';

// Slips that the compiler has to find: a line here that compiles fails `npm run check`.
export const slips = [
  // @ts-expect-error no register or setting of this name
  { joinStopSOCs: toggle('title') } satisfies SettingTable,
  // @ts-expect-error
  is('batteryMod', 1),
  // @ts-expect-error
  version('arm => 3.15'),
  // @ts-expect-error
  version('amr >= 3.15'),
  // @ts-expect-error
  serial("[12, 13] in ['30']"),
  // @ts-expect-error
  serial('[12, 13] ∈ [30]'),
  // @ts-expect-error no such series
  bySeries({ '33': [] }),
  // @ts-expect-error
  number('title', '[20 1200]', 's', 1),
  // @ts-expect-error no register is scaled like this
  number('title', '[20, 1200]', 's', 5),
  // @ts-expect-error
  toggle('title', [], { extraDescription: 'help' }),
  // @ts-expect-error a choice without options
  { workMode: { type: 'picker', title: 'title' } } satisfies SettingTable,
  // @ts-expect-error not in this table
  { options: ['wifiName'] } satisfies SettingSection<keyof typeof cloudSettings>,
];

test('a register keeps its scale on both links', () => {
  const differing = Object.entries(directSettings).filter(([code, setting]) => {
    const twin = cloudSettings[code as keyof typeof cloudSettings];
    return (
      twin &&
      'settingValueCoeff' in setting &&
      !('settingValueCoeff' in twin && twin.settingValueCoeff === setting.settingValueCoeff)
    );
  });
  expect(differing).toEqual([]);
  expect([Object.keys(cloudSettings).length, Object.keys(directSettings).length]).toEqual([196, 127]);
  expect(registerAddressMap.upPowerPct).toBe('25103');
});
