/*
 * Checks where one run of the dash starts and ends, for a path of length 100, whose period is 130.
 */
import { flowRun } from './flowDash';

describe('flowRun', () => {
  it.each([
    ['toCenter', 0, { from: 0, to: -130 }],
    ['toSide', 0, { from: 0, to: 130 }],
    // A dash that turns starts where it is.
    ['toSide', -170, { from: -40, to: 90 }],
    ['stop', -40, { from: 0, to: 0 }],
    ['', -40, { from: 0, to: 0 }],
  ] as const)('%s from %d', (direction, reached, run) => {
    expect(flowRun(direction, 100, reached)).toEqual(run);
  });
});
