import type { FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { isChosen, refusal, startingChoice, toggled } from './filterChoice';

const group = (type: FilterGroupV1['type'], typeId: string = type): FilterGroupV1 => ({ typeId, type });

test('each group starts with what was chosen before, else empty in its own way', () => {
  const groups = [group('checkbox'), group('radio'), group('select'), group('timeSelect'), group('input')];
  const given = { checkbox: null as never, radio: 2, timeSelect: [undefined, '2025-06-10'] };
  expect(startingChoice(groups, given)).toEqual({ ...given, checkbox: [], select: [], input: '' });
});

test.each([
  ['radio', '', 1, 1],
  ['radio', 2, 1, 1],
  ['radio', 1, 1, ''],
  ['radio', '', [0, 1], '0,1'],
  ['radio', '0,1', [0, 1], ''],
  ['checkbox', [], 'a', ['a']],
  ['checkbox', ['a', 'b'], 'a', ['b']],
  ['checkbox', [3], [0, 1, 4], [3, 0, 1, 4]],
  ['checkbox', [3, 1], [0, 1, 4], [3]],
] as const)('a press in a %s group with %j on %j leaves %j', (type, before, id, after) => {
  expect(toggled(group(type), before, id).value).toEqual(after);
});

test('nothing chosen is no choice, not even of an empty id', () => {
  expect([isChosen('', ''), isChosen([], ''), isChosen('0,1', [0, 1]), isChosen([0, 1], [0, 1])]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

test.each([
  ['the most that may be chosen', { a: ['P1', 'P2'], b: ['V1'] }, 'kW', { maxNum: 3 }],
  ['a further unit', { a: ['P1'], b: ['V1'] }, 'A', { unitMax: 2 }],
  ['one more once too many groups hold a choice', { a: ['P1'], b: ['V1'] }, 'V', { typeMax: 1 }],
  [undefined, { a: ['P1'], b: ['V1'] }, 'V', { maxNum: 3, unitMax: 2, typeMax: 2 }],
] as const)('refused: %s', (desc, choice, unit, limits) => {
  const groups: FilterGroupV1[] = [
    { ...group('checkbox', 'a'), dataList: ['P1', 'P2'].map((id) => ({ id, name: id, unit: 'kW' })) },
    { ...group('checkbox', 'b'), dataList: [{ id: 'V1', name: 'V1', unit: 'V' }] },
  ];
  const told = Object.fromEntries(Object.entries(limits).map(([name, num]) => [name, { num, desc: desc ?? 'wrong' }]));
  expect(refusal(groups, choice, { unit }, told)).toBe(desc);
});
