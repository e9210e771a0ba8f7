import { switchLanguage } from '@/core/i18n/i18nCore';
import { chargePeriods, directChargePeriods } from './chargePeriods';
import { chargePeriodText } from './chargePeriodText';
import type { SettingsDevice } from './source';
import { timeGroupCommands, timeGroupSource } from './timeGroupForm';
import { groupsOf } from './timeGroups';

beforeEach(() => switchLanguage('de'));

test.each([
  [1, 1, '50.5', 'Laden: PV + Netz | Leistungsgrenze 50,5\u00A0%'],
  [1, 65535, 50, 'Laden: Leistungsgrenze 50\u00A0%'],
  [2, 0, 100, 'Entladen: Leistungsgrenze 100\u00A0%'],
  [65535, 65535, 6553.5, '--: Leistungsgrenze --%'],
])('charge type %j with mode %j and limit %j', (chargeType1, chargeModeType1, chargePowerLimit1, text) => {
  const [group] = groupsOf(chargePeriods, { cycleEnableFlag: 0, chargeType1, chargeModeType1, chargePowerLimit1 });
  expect(chargePeriodText(group)).toBe(text);
});

test.each([
  ['never set', 65535, 65535],
  ['set', 1, 1],
  ['not told', null, Number.NaN],
])('a charge mode that was %s is written back with a period at the device', async (_, held, written) => {
  const values = { cycleEnableFlag: 0, chargeModeType2: held, disChargeModeType2: 0, daySelection2: 127 };
  const device = { key: 'device', read: async () => ({ values }) } as unknown as SettingsDevice;
  const reading = await timeGroupSource(device, directChargePeriods, 2).read([], new AbortController().signal);
  const commands = timeGroupCommands(directChargePeriods, 2, [], groupsOf(directChargePeriods, reading.values));
  expect(commands).toEqual([
    { field: 'chargeModeType2', value: written },
    { field: 'disChargeModeType2', value: 0 },
    { field: 'daySelection2', value: 127 },
  ]);
});

test('a period over midnight is no neighbour for others at the device', () => {
  const [night, morning] = [
    { startTime: '22:00', endTime: '06:00' },
    { startTime: '08:00', endTime: '10:00' },
  ];
  const { collide } = directChargePeriods;
  expect([collide(night, morning), collide(morning, night)]).toEqual([true, true]);
  expect(chargePeriods.collide(night, morning)).toBe(false);
});
