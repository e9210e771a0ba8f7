import { act, renderHook } from '@testing-library/react-native';
import { getWarnList } from '../api/warning';
import { useWarnings } from './useWarnings';
import { firstWarnQuery } from './warnQuery';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('../api/warning', () => ({ getWarnList: jest.fn(async () => ({ content: [], totalPageCount: 1 })) }));

test('a list that was open over night has the warnings of the new day, also for another choice of them', async () => {
  jest.useFakeTimers({ now: new Date('2025-06-30T20:00') });
  const query = firstWarnQuery();
  const { rerender } = renderHook(useWarnings, { initialProps: query });
  await act(async () => {});
  jest.setSystemTime(new Date('2025-07-01T08:00'));
  rerender({ ...query, warnStatus: 1 });
  await act(async () => {});
  const ends = jest.mocked(getWarnList).mock.calls.map(([asked]) => asked.endTime?.slice(0, 10));
  expect(ends).toEqual(['2025-06-30', '2025-07-01']);
});
