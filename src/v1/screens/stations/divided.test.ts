import { divided } from './divided';

it.each([
  ['a third', [3, 1, 2], ['kWh', '3.00', '1.00', '33.33', '2.00', '66.67']],
  ['texts', ['10', '5', ''], ['kWh', '10.00', '5.00', '50.00', undefined, '50.00']],
  ['a year', [19833.69, 10354.43, 9479.26], ['MWh', '19.83', '10.35', '52.21', '9.48', '47.79']],
  ['nothing made', [0, 0, 0], ['kWh', '0.00', '0.00', '0.00', '0.00', '0.00']],
  ['nothing used on site', [5, 0, 5], ['kWh', '5.00', '0.00', '0.00', '5.00', '100.00']],
  ['nothing known', [undefined, null, undefined], ['kWh', undefined, undefined, undefined, undefined, undefined]],
] as const)('divides %s', (_, [sum, own, rest], expected) => {
  const told = divided(sum, own, rest);
  expect([told.unit, told.sum, told.own.value, told.own.percent, told.rest.value, told.rest.percent]).toEqual(expected);
});
