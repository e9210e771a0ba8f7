import { act, renderHook } from '@testing-library/react-native';
import { getStationCardList, type StationSearchQuery } from '@/api/stationApi';
import { type StationFilter, useStationList } from './useStationList';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/api/stationApi', () => ({ getStationCardList: jest.fn() }));

const everything: StationFilter = {
  nameSearch: '',
  orgSearch: '',
  stationTypeIds: [],
  followSearch: false,
  status: 'ALL',
};

/** Requests in the order in which they were sent, answered when the test says so. */
let asked: { query: StationSearchQuery; answer: (ids: string, pages?: number) => void; fail: () => void }[];

beforeEach(() => {
  asked = [];
  mockFocused = true;
  jest.mocked(getStationCardList).mockImplementation(
    (query) =>
      new Promise((resolve, reject) => {
        const answer = (ids: string, totalPageCount = 3) =>
          resolve({ pageVO: { content: [...ids].map((stationId) => ({ stationId })) as never, totalPageCount } });
        asked.push({ query, answer, fail: () => reject('No') });
      }),
  );
});

function open() {
  const { result, rerender } = renderHook(useStationList, { initialProps: everything });
  return {
    rerender,
    list: () => result.current,
    ids: () => result.current.rows.map(({ stationId }) => stationId).join(''),
  };
}

test('pages follow each other, also after one that failed; a station on two of them is shown once', async () => {
  const { list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  act(() => list().loadMore());
  expect(asked).toHaveLength(2);
  await act(async () => asked[1].fail());
  expect([ids(), list().hasFailed]).toEqual(['ab', true]);

  act(() => list().loadMore());
  expect(asked[2].query.pageNo).toBe(2);
  await act(async () => asked[2].answer('bc', 2));
  act(() => list().loadMore());
  expect([ids(), asked.length]).toEqual(['abc', 3]);

  act(() => list().refresh());
  await act(async () => asked[3].answer('x'));
  expect([ids(), asked[3].query.pageNo]).toEqual(['x', 1]);
});

test('another filter empties the list at once, and a late answer to the earlier one is dropped', async () => {
  const { rerender, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  rerender({ ...everything, status: 'FAULT' });
  expect([ids(), list().isLoading]).toEqual(['', true]);
  await act(async () => asked[2].answer('f'));
  await act(async () => asked[1].answer('cd'));
  expect(ids()).toBe('f');
});

test('whoever comes back finds as many pages as before, with what has changed meanwhile', async () => {
  const { rerender, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  await act(async () => asked[1].answer('cd'));
  mockFocused = false;
  rerender({ ...everything });
  expect(asked).toHaveLength(2);

  mockFocused = true;
  rerender({ ...everything });
  expect(asked.slice(2).map(({ query }) => query.pageNo)).toEqual([1, 2]);
  await act(async () => asked[2].answer('nb'));
  expect(ids()).toBe('abcd');
  await act(async () => asked[3].answer('d'));
  expect([ids(), list().isLoading]).toEqual(['nbd', false]);
});
