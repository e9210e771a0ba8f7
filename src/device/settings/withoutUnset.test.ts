import { settingMap } from './settingMap';
import { withoutUnset } from './withoutUnset';

test.each([
  ['one register', 'quMinPfLimit', '65.5', ''],
  ['a number that only one register could not hold', 'DieselNameplatePower', '65.535', '65.535'],
  ['two registers', 'DieselNameplatePower', '4294967.3', ''],
  ['two whole ones', 'ExportPowerThresholdMode3', 0xffffffff, ''],
] as const)('%s: %s of %p reads %p', (_, code, held, shown) => {
  expect(withoutUnset({ [code]: held }, settingMap)).toEqual({ [code]: shown });
});
