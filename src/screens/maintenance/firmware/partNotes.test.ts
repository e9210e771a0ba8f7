import { partNotes } from './partNotes';

const part = (firmwareType: string, ...notes: [v: string, desc: string][]) => ({
  firmwareType,
  hardwareVersionDesc: notes.map(([v, desc]) => ({ v, desc })),
});

test.each([
  [
    'sorted by type, those without one last',
    [part('', ['', 'c']), part('DSP', ['', 'b']), part('ARM', ['', 'a'])],
    'abc',
  ],
  ['in their own order within a type', [part('ARM', ['', 'x']), part('ARM', ['', 'a'])], 'xa'],
  ['in the language of the app', [part('ARM', ['English', 'e'], ['Deutsch', 'd'])], 'd'],
  ['the first one for all languages', [part('ARM', ['English', 'e'], ['', 'all'], ['Deutsch', 'd'])], 'all'],
  ['none in other languages', [part('ARM', ['English', 'e'])], ''],
  ['those that came', [{ firmwareType: 'ARM', hardwareVersionDesc: [null, { v: null, desc: 'all' }] } as never], 'all'],
  ['none at all', [{ firmwareType: 'ARM' } as never], ''],
])('notes are %s', (_name, parts, expected) => {
  expect(partNotes(parts, 'Deutsch').join('')).toBe(expected);
});
