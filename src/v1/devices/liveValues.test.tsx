import { lineText, tableOf } from './liveValues';

test.each([
  ['deviceStatus', 2, 'Generating'],
  ['deviceStatus', '-1', 'Offline'],
  ['deviceStatus', 7, '--'],
  ['MeterStatus', 0, 'Fault'],
  ['MeterStatus', 1, 'Normal'],
  ['MeterStatus', '', '--'],
  ['antiStatus', 0, 'Off'],
  ['antiStatus', '', 'On'],
  ['outputtype', -1, 'Single-phase'],
  ['batteryStatus', null, '--'],
  ['Pac', 0, '0'],
  ['Pac', '', '--'],
  ['Pac', 'Eco', 'Eco'],
])('%s %p reads %s', (field, value, text) => {
  expect(lineText(field, value).text).toBe(text);
});

const cell = (value: string | number) => ({ value });
const row = (name: string, first: number) => ({
  value10: cell(first + 9),
  value2: cell(first + 1),
  value0: cell(name),
  value1: cell(first),
});
const table = {
  labelId: '2',
  tableMeta: ['Input', 'V', 'A', 'kW'].map((name) => ({ name })),
  data: [row('PV1', 1), row('PV2', 21)],
};

test('values stand under their own heading, in either direction', () => {
  expect(tableOf(table)).toEqual({
    corner: 'Input',
    heads: ['V', 'A', 'kW'],
    rows: [
      { label: 'PV1', values: [1, 2, 10] },
      { label: 'PV2', values: [21, 22, 30] },
    ],
  });
  expect(tableOf({ ...table, tableTransposition: true })).toEqual({
    corner: 'Input',
    heads: ['PV1', 'PV2'],
    rows: [
      { label: 'V', values: [1, 21] },
      { label: 'A', values: [2, 22] },
      { label: 'kW', values: [10, 30] },
    ],
  });
});
