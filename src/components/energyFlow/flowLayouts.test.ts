/*
 * Checks the geometry and the flow rules of the diagram by tables, in which short words stand for
 * node names. Lists of nodes go through layoutOf, places through lineOf at a width of 343, and
 * measured values through directionOf, each with its expected result written out.
 */
import type { FlowNodeName } from './FlowData';
import { directionOf, isGrey, layoutOf, lineOf } from './flowLayouts';

const names = {
  pv: 'pvNode',
  grid: 'meterNode',
  load: 'loadNode',
  battery: 'batteryNode',
  third: 'thirdNode',
  charger: 'chargePipeNode',
} as const satisfies Record<string, FlowNodeName>;

/**
 * Splits at single spaces and looks each word up, so every word in the tables must be a key of
 * `names`.
 */
const listOf = (text: string) => text.split(' ').map((word) => names[word as keyof typeof names]);

test.each([
  ['pv grid', 'pv grid'],
  ['pv grid load', 'pv grid load'],
  ['pv grid load battery', 'pv grid load battery'],
  ['battery pv grid charger', 'pv grid load battery'],
  ['pv grid load charger', 'pv grid load charger'],
  ['pv grid load battery third', 'pv grid load battery third'],
  ['pv grid load third charger', 'pv grid load battery third'],
  ['pv grid load battery charger', 'pv grid load battery charger'],
  ['pv grid load battery third charger', 'pv grid load battery third charger'],
  ['pv grid load third', undefined],
  ['pv', undefined],
])('a list of %s draws %s', (listed, drawn) => {
  // Key order counts in this comparison, so the right-hand lists follow the order in which the
  // layouts spread their nodes. Without a layout both sides are empty lists.
  expect(Object.keys(layoutOf(listOf(listed))?.nodes ?? {})).toEqual(drawn ? listOf(drawn) : []);
});

test.each([
  ['two nodes', ['left', 121], 121, 'M62,121H171.5', 109.5],
  ['a load below', ['centre', 176], 66, 'M171.5,176V66', 110],
  ['upper left', ['left', 46], 121, 'M62,46V107Q62,113,68,113H171.5', 173.92],
  ['lower right', ['right', 196], 121, 'M281,196V135Q281,129,275,129H171.5', 173.92],
  ['upper right, sideways', ['right', 46, 'across'], 121, 'M281,46H185.5Q179.5,46,179.5,52V121', 173.92],
] as const)('the line of %s begins at the node and ends at the inverter', (_, place, inverterY, path, length) => {
  // Half of 343 is 171.5, the inverter's x. For the upper left node the line runs 67 down and
  // 109.5 across; taking off 2 * 6 for the corner and adding 9.42 for the bend gives 173.92.
  const line = lineOf(place, { inverterY }, 343);
  expect([line.path, line.length]).toEqual([path, expect.closeTo(length)]);
});

test.each([
  ['pv', 'toCenter', 'stop'],
  ['grid', 'toSide', 'toCenter'],
  ['load', 'toSide', 'stop'],
  ['battery', 'toCenter', 'toSide'],
  ['third', 'toCenter', 'toSide'],
  ['charger', 'toSide', 'stop'],
] as const)('%s: %s when positive, %s when negative', (word, positive, negative) => {
  const name = names[word];
  // The smallest data for one node, with no `direction` of its own, so the sign of `originData`
  // decides.
  const data = (originData: number, stationStatus?: string) => ({
    showNodeArr: [name],
    soc: null,
    stationStatus,
    [name]: { viewData: null, originData },
  });
  // Zero and an offline station stop the flow at every node, whatever its sign rule says.
  const flows = [data(2), data(-2), data(0), data(2, 'OFFLINE')].map((each) => directionOf(each, name));
  expect(flows).toEqual([positive, negative, 'stop', 'stop']);
  // A null entry is enough to turn a node grey, even when no station status is given.
  expect(isGrey({ showNodeArr: [], soc: null, [name]: null }, name)).toBe(true);
});
