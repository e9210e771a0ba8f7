import { switchLanguage } from '@/core/i18n/i18nCore';
import { chargePeriods, chargePeriodText } from './chargePeriods';
import { groupsOf } from './timeGroups';

beforeEach(() => switchLanguage('de'));

test.each([
  [1, 1, '50.5', 'Laden: PV + Netz | Leistungsgrenze 50,5%'],
  [1, 65535, 50, 'Laden: Leistungsgrenze 50%'],
  [2, 0, 100, 'Entladen: Leistungsgrenze 100%'],
  [65535, 65535, 6553.5, '--: Leistungsgrenze --%'],
])('charge type %j with mode %j and limit %j', (chargeType1, chargeModeType1, chargePowerLimit1, text) => {
  const [group] = groupsOf(chargePeriods, { cycleEnableFlag: 0, chargeType1, chargeModeType1, chargePowerLimit1 });
  expect(chargePeriodText(group)).toBe(text);
});
