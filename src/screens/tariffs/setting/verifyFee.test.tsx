import { hasError, sentCharges, verifyCharges } from './verifyFee';

const norway = 'config.station.country.127';

test.each([
  ['ENTSOE', { handlingFee: '0.12345' }, ''],
  ['ENTSOE', { handlingFee: '0.123456' }, 'Decimal places: at most 5'],
  ['OCTOPUS', { distributionFee: '0.1234' }, 'Decimal places: at most 3'],
  ['NORDPOOL', { handlingFee: '0.123' }, 'Decimal places: at most 2'],
  ['NORDPOOL', { taxRate: '5.1234' }, 'Decimal places: at most 3'],
  ['ENTSOE', { taxRate: '-1' }, 'Enter a number that is 0 or higher'],
  ['ENTSOE', { taxRate: 'a lot' }, 'Enter a number that is 0 or higher'],
])('%s: %j has the error "%s"', (source, changed, error) => {
  const charges = { handlingFee: '0.01', distributionFee: '0', taxRate: '25.000', ...changed };
  const errors = verifyCharges(charges, { source, countryId: norway }, true);
  expect(Object.values(errors).join('')).toBe(error);
});

test('charges are sent as numbers, with the decimals that they have', () => {
  expect(sentCharges({ handlingFee: '+5.', distributionFee: '.5', taxRate: '25.000' })).toEqual({
    handlingFee: '5',
    distributionFee: '0.5',
    taxRate: '25.000',
  });
});

test('only where they need not be told, charges may be left out', () => {
  const none = { handlingFee: '', distributionFee: '', taxRate: '' };
  expect([true, false].map((mayBeEmpty) => hasError(verifyCharges(none, {}, mayBeEmpty)))).toEqual([false, true]);
});
