import type { StrategyPoint } from '@/api/stationApi';
import { priceCurveOption } from './priceCurveOption';

/** The places of the arrows, and the colours of the cells. */
function drawn(prices: (number | null)[], workMode = 'FIRST_UP', selected?: number) {
  const points = prices.map((standardPrice, order) => ({ order, standardPrice, workMode }) as StrategyPoint);
  const option = priceCurveOption({ points, setting: {}, timeCell: 60 }, { labels: [], cellWidth: 10, selected });
  const [{ markPoint, data }] = option.series;
  return {
    arrows: markPoint.data.map(({ coord: [place] }) => place),
    colors: option.visualMap.pieces.map(({ color }) => color),
    heights: data.map(({ value }) => value),
  };
}

test('marks the first of the highest prices and the last of the lowest', () => {
  expect(drawn([0.2, 0.3, 0.1, 0.3, 0.1, 0.2]).arrows).toEqual([1, 4]);
  expect(drawn([0.2]).arrows).toEqual([0]);
});

test('the last price applies until the end of the day, and on through hours without one', () => {
  expect(drawn([0.125, 0.25]).heights).toEqual([125, 250, 250]);
  expect(drawn([null, 0.5, null, 0.25, null])).toMatchObject({
    heights: [500, 500, 500, 250, 250, 250],
    arrows: [1, 3],
  });
});

test('a cell has the colour of its mode, a darker one when it is chosen, and grey for an unknown mode', () => {
  expect(drawn([1, 2], 'FIRST_UP', 1).colors).toEqual(['#91EC7C', '#70D95A']);
  expect(drawn([1], 'NEW_MODE').colors).toEqual(['#D1D1D1']);
});
