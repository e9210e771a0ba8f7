import { createOneIntlNumber } from './formatHelpers';
import { parseNumber } from './parseNumber';
import { typedDecimal } from './typedDecimal';

test.each([
  ['en', '1250', 1250],
  ['en', '1250.5', 1250.5],
  ['en', '12,5', 12.5],
  ['en', '0,125', 0.125],
  ['en', '1.250', 1.25],
  ['en', '1,250', undefined],
  ['en', '-1,000', undefined],
  ['en', '1,250.5', undefined],
  ['en', '1,250,000', undefined],
  ['de', '12.5', 12.5],
  ['de', '0.125', 0.125],
  ['de', '1,250', 1.25],
  ['de', '1.250', undefined],
  ['de', '1.250,5', undefined],
  ['fr', '1\u202F250,5', 1250.5],
  ['pl', '-1 250 000', -1250000],
  ['pl', '12 50', undefined],
  ['pl', '0 125', undefined],
  ['zh', '－１２．５', -12.5],
  ['zh', '12。5', 12.5],
  ['en', '\u22124.5', -4.5],
  ['en', '5²', undefined],
  ['en', '', undefined],
])('in %s "%s" is %s', (language, typed, number) => {
  createOneIntlNumber(language);
  expect(parseNumber(typedDecimal(typed))).toBe(number);
});
