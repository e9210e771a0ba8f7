import { createOneIntlNumber } from '@/core/format/formatHelpers';
import type { CurrentValue } from '@/device/settings/settingTypes';
import { numberText } from './numberText';

test.each<[CurrentValue, number, string, string]>([
  [230.5, 2, '230,5', 'a number read is written as short as it is'],
  ['50.1', 2, '50,10', 'a text is filled up'],
  ['50.123', 2, '50,123', 'and never rounded'],
  ['12', 1, '12', ''],
  ['40.00', 0, '40,00', 'without a range there is nothing to fill'],
  ['--', 0, '--', ''],
  ['1.2.3', 1, '1,2,3', 'what is no number stays'],
  ['', 1, '', ''],
  [undefined, 1, '', 'nothing read is no 0'],
])('%s with %d decimals: %s %s', (value, decimals, text) => {
  createOneIntlNumber('de');
  expect(numberText(value, decimals)).toBe(text);
});
