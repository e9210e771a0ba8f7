import { roundedTo } from './generatorValues';

test.each([
  ['50.01', 0, '50'],
  ['-1.235', 2, '-1.23'],
  ['1.005', 2, '1.01'],
  [12.3, 2, '12.30'],
  [0, 2, '0.00'],
  ['0.930', undefined, '0.930'],
  [null, 2, null],
])('%p to %p decimals is %p', (value, decimals, shown) => {
  expect(roundedTo(value, decimals)).toBe(shown);
});
