import { dateFields } from './dateFields';
import { handleData } from './handleData';
import { withinLimits } from './withinLimits';

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 5, 1) }));
afterAll(() => jest.useRealTimers());

test('columns and opening rows follow the format and the places of a date text', () => {
  const rows = (format: string, defaultTime: string) => handleData({ format, defaultTime }).indexs;

  expect(rows('YYYY-MM-DD HH:mm:ss', '2024-02-29 08:05:09')).toEqual([30, 1, 28, 8, 5, 9]);
  expect(rows('HH:mm', '23:59')).toEqual([23, 59]);
  expect(rows('DD/MM/YYYY', '2024/05/10')).toEqual([30, 4, 9]);
  expect(rows('YYYY', '1980')).toEqual([0]);
  expect(rows('', '2024-02-29')).toEqual([]);
  const { columns } = handleData({ format: 'YYYY HH' });
  expect(columns.map((column) => [column[0], column.at(-1), column.length])).toEqual([
    ['1994', '2054', 61],
    ['00', '23', 24],
  ]);
});

const may10 = { maxDate: '2024-05-10' };
const march15 = { minDate: '2020-03-15' };

test.each`
  format                | wanted                | limits                                              | picked                | last
  ${'YYYY-MM-DD'}       | ${'2024-02-31'}       | ${{}}                                               | ${'2024-02-29'}       | ${'29'}
  ${'YYYY-MM-DD'}       | ${'2023-02-31'}       | ${{}}                                               | ${'2023-02-28'}       | ${'28'}
  ${'YYYY-MM-DD'}       | ${'2024-05-10'}       | ${may10}                                            | ${'2024-05-10'}       | ${'10'}
  ${'YYYY-MM-DD'}       | ${'2024-04-30'}       | ${may10}                                            | ${'2024-04-30'}       | ${'30'}
  ${'YYYY-MM-DD'}       | ${'2023-12-31'}       | ${may10}                                            | ${'2023-12-31'}       | ${'31'}
  ${'YYYY-MM'}          | ${'2024-12'}          | ${may10}                                            | ${'2024-01'}          | ${'05'}
  ${'YYYY-MM-DD'}       | ${'2020-01-20'}       | ${march15}                                          | ${'2020-03-20'}       | ${'31'}
  ${'YYYY-MM-DD'}       | ${'2020-03-02'}       | ${march15}                                          | ${'2020-03-15'}       | ${'31'}
  ${'YYYY-MM-DD HH:mm'} | ${'2024-05-10 23:00'} | ${{ maxDate: '2024-05-10 08:30:00' }}               | ${'2024-05-10 00:00'} | ${'59'}
  ${'YYYY-MM-DD HH'}    | ${'2024-05-10 23'}    | ${may10}                                            | ${'2024-05-10 23'}    | ${'23'}
  ${'HH:mm'}            | ${'23:10'}            | ${may10}                                            | ${'23:10'}            | ${'59'}
  ${'YYYY-MM-DD'}       | ${'2024-05-10'}       | ${{ minDate: '2024-06-01', maxDate: '2024-05-01' }} | ${'2024-05-01'}       | ${'01'}
`('$format: $wanted within $limits is $picked', ({ format, wanted, limits, picked, last }) => {
  const fields = dateFields(format);
  const texts = wanted.split(/[- :]/);
  const result = withinLimits(fields, texts, limits);
  expect(result.picked).toEqual(picked.split(/[- :]/));
  expect(result.columns.at(-1)?.at(-1)).toBe(last);
});
