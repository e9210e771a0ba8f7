import { withLatest, withNext, withoutLatest } from './editPeriods';

const first = { beginTime: '2025-01-01', endTime: '', eleValence: 0.08, elePrice: 0.3 };
const prices = { beginTime: '2025-06-01', eleValence: 0.07, elePrice: 0.32 };
const second = { ...prices, endTime: '' };

test('a period ends where the next one begins, and only the latest can be changed or taken back', () => {
  const both = withNext([first], prices);
  expect(both).toEqual([{ ...first, endTime: '2025-06-01' }, second]);
  expect(withLatest(both, { ...prices, beginTime: '2025-07-01' })).toEqual([
    { ...first, endTime: '2025-06-01' },
    { ...second, beginTime: '2025-07-01' },
  ]);
  expect(withoutLatest(both)).toEqual([first]);
  expect(withNext([], prices)).toEqual([second]);
});
