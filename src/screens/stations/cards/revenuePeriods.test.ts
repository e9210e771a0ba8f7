import { revenuePeriods } from './revenuePeriods';

test('the day before the first of March', () => {
  expect(revenuePeriods('2028-03-01')).toEqual({
    today: { dateType: 'day', date: '2028-03-01' },
    yesterday: { dateType: 'day', date: '2028-02-29' },
    total: { dateType: 'toDate', date: '' },
  });
});

test('without a station date the phone’s counts', () => {
  jest.useFakeTimers({ now: new Date(2025, 0, 1, 12) });
  expect(revenuePeriods(null)).toMatchObject({ today: { date: '2025-01-01' }, yesterday: { date: '2024-12-31' } });
  jest.useRealTimers();
});
