import { groups } from '@/i18n/texts';
import { networkSettings } from '../directSettings/networkSettings';
import { settingMap as directSettings } from '../directSettings/settingMap';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { keysAfter, label, number, options, toggle } from './settingBuilders';
import { is, serial, since, version } from './settingConditions';
import { settingMap as cloudSettings } from './settingMap';
import type { SettingSection, SettingTable } from './settingTypes';
import { getAPNOptionList, getBatteryModelList, getSafeSettingList } from './table/settingOptionLists';

// Slips that the compiler has to find: a line here that compiles fails `npm run check`.
export const slips = [
  // @ts-expect-error no register or setting of this name
  { joinStopSOCs: toggle(label('title')) } satisfies SettingTable,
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
  // @ts-expect-error no family has it
  since('timeOfUSe'),
  // @ts-expect-error
  number(label('title'), '[20 1200]', 's', 1),
  // @ts-expect-error no register is scaled like this
  number(label('title'), '[20, 1200]', 's', 5),
  // @ts-expect-error
  toggle(label('title'), [], { extraDescription: 'help' }),
  // @ts-expect-error a choice without options
  { workMode: { type: 'picker', title: label('title') } } satisfies SettingTable,
  // @ts-expect-error no text has this key
  toggle('directConnection.commsWatchdog'),
  // @ts-expect-error
  keysAfter('directConnection.powerControl.')('softControll'),
  // @ts-expect-error a label needs its mark
  options([0, '9600']),
  // @ts-expect-error not in this table
  { options: ['wifiName'] } satisfies SettingSection<keyof typeof cloudSettings>,
];

test('only the label of a missing battery is the key of a text, which is shown in its place', () => {
  const device = 'A110240000130041';
  const labels = [
    ...['A0', 'A1'].flatMap(getSafeSettingList),
    ...getAPNOptionList(device, 6),
    ...['5', 'A', 'B'].flatMap((brand) => getBatteryModelList(`${brand}110240000130041`)),
    ...networkSettings.Encryption.options,
  ].map(({ text }) => text);
  const keys = groups.flatMap((group) => Object.keys(group));
  expect([...new Set(labels.filter((label) => keys.includes(label)))]).toEqual(['No_Battery']);
});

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
  expect(Object.keys(cloudSettings).length).toBeGreaterThanOrEqual(196);
  expect(Object.keys(directSettings).length).toBeGreaterThanOrEqual(128);
  expect(registerAddressMap.upPowerPct).toBe('25103');
});
