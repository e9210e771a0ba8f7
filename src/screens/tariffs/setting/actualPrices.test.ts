import { actualPrices } from './actualPrices';

test.each([
  ['0.1', { handlingFee: '0.02', distributionFee: '0.05', taxRate: '20' }, '0.08000', '0.18000'],
  ['-0.2', { handlingFee: '0.02' }, '-0.22000', '-0.20000'],
  ['12', {}, '12.00000', '12.00000'],
])('%s with %j is %s for sale and %s bought', (price, setting, exportPrice, importPrice) => {
  expect(actualPrices(price, setting)).toEqual({ exportPrice, importPrice });
});
