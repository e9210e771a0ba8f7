import { switchLanguage } from '@/core/i18n/i18nCore';
import { chargerTimes } from '@/device/settings/chargerTimes';
import { groupsOf } from '@/device/settings/timeGroups';
import { commandsOf, refusalOf } from './timeGroupChange';

/** 08:00 to 10:00 and 22:00 to 06:00; 5 also has a group that these pages don't show. */
const groups = (cpchargeenable: number) =>
  groupsOf(chargerTimes, {
    ...{ cpchargeenable, cpchargestarttime1: 2048, cpchargeendtime1: 2560, cprunmode1: 2 },
    ...{ cpchargestarttime2: 5632, cpchargeendtime2: 1536, cprunmode2: 3 },
  });

test.each([
  ['no mode', 0, { runMode: undefined }, 'selectChargeModeTypeInfo'],
  ['no length', 0, { endTime: '05:00' }, 'directConnection.chargeManager.startAndEndTimeCannotRepeated'],
  ['the time of another group', 2, {}, 'directConnection.chargeManager.daySelectError'],
  ['the time of a group that is off', 1, {}, undefined],
])('a group with %s', (_, enabled, change, refusal) => {
  const changed = { number: 1, startTime: '05:00', endTime: '07:00', runMode: 2, ...change };
  expect(refusalOf(changed, groups(enabled))).toBe(refusal);
});

test('a group is written whole and switched on', async () => {
  await switchLanguage('en');
  const changed = { number: 2, startTime: '10:30', endTime: '12:00', runMode: 3 };
  const commands = commandsOf(changed, groups(5));
  expect(commands.map(({ field, value, lines }) => [field, value, lines?.[0].value])).toEqual([
    ['cpchargeenable', 3, undefined],
    ['cpchargestarttime2', 2590, '10:30'],
    ['cpchargeendtime2', 3072, '12:00'],
    ['cprunmode2', 3, 'Green'],
  ]);
  // A colleague has switched the first one off meanwhile.
  expect(commands[0].renewed?.valueFor({ cpchargeenable: 0 })).toBe(2);
});
