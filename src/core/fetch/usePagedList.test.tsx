import { act, renderHook } from '@testing-library/react-native';
import { isAskedQuietly } from './quietly';
import { tellServerChange } from './useFetched';
import { type PageOf, usePagedList } from './usePagedList';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));

type Row = { id: string; isFollowed?: boolean };

beforeEach(() => {
  mockFocused = true;
});

/** A list of rows named by letters; the test answers each request when it likes. */
function open(options?: Parameters<typeof usePagedList>[3]) {
  const asked: {
    pageNo: number;
    isQuiet: boolean;
    answer: (ids: string, isLast?: boolean) => void;
    fail: () => void;
  }[] = [];
  const ask = (pageNo: number) =>
    new Promise<PageOf<Row, string>>((resolve, reject) => {
      const answer = (ids: string, isLast = false) =>
        resolve({ rows: [...ids].map((id) => ({ id })), isLast, more: `told with ${ids}` });
      asked.push({ pageNo, isQuiet: isAskedQuietly(), answer, fail: () => reject(new Error()) });
    });
  const { result, rerender } = renderHook(
    ({ key }: { key: string }) => usePagedList(key, ask, ({ id }) => id, options),
    {
      initialProps: { key: 'all' },
    },
  );
  return {
    asked,
    rerender,
    list: () => result.current,
    ids: () => result.current.value?.map(({ id }) => id).join(''),
  };
}

/** Answers what has been asked for last, page by page. */
const answerLast = (asked: ReturnType<typeof open>['asked'], ...pages: string[]) =>
  act(async () => pages.forEach((ids, place) => void asked[asked.length - pages.length + place].answer(ids)));

test('pages follow each other, also after one that failed; a row on two of them is shown once', async () => {
  const { asked, list, ids } = open();
  const pages = () => asked.map(({ pageNo }) => pageNo).join('');
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  act(() => list().loadMore());
  expect(pages()).toBe('112');
  await act(async () => asked[2].fail());
  expect([ids(), list().hasFailed]).toEqual(['ab', true]);

  act(() => list().loadMore());
  expect(pages()).toBe('11212');
  await act(async () => {
    asked[3].answer('ab');
    asked[4].answer('bc', true);
  });
  act(() => list().loadMore());
  expect([ids(), asked.length, list().more]).toEqual(['abc', 5, 'told with bc']);

  act(() => void list().reload());
  await answerLast(asked, 'x');
  expect([ids(), asked[5].pageNo, list().isLastPage]).toEqual(['x', 1, false]);
});

test.each([
  ['none', ['cd', 'ef'], 'abcdef'],
  ['one of the first page', ['de', 'fg'], 'abcdefg'],
  ['more than a page', ['fg', 'hi', 'bd', 'fg', 'hi'], 'bdfghi'],
  ['nearly all', ['', '', 'bg', '', ''], 'bg'],
])('no row is skipped when some have left the list meanwhile: %s', async (_, [last, next, ...all], expected) => {
  const { asked, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  await answerLast(asked, 'ab', 'cd');
  act(() => list().loadMore());
  await answerLast(asked, last, next);
  if (all.length) await answerLast(asked, ...all);
  expect([ids(), list().isAsking]).toEqual([expected, false]);
});

test('a list that was growing when it was renewed goes on all the same', async () => {
  const { asked, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  act(tellServerChange);
  await answerLast(asked, 'ab');
  await answerLast(asked, 'cd');
  expect(ids()).toBe('abcd');
});

test('after a renewal that failed, the end of the list does not lead on from old rows', async () => {
  const { asked, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  await answerLast(asked, 'ab', 'cd');
  act(() => void list().reload());
  await act(async () => asked[3].fail());
  act(() => list().loadMore());
  expect(asked.slice(4).map(({ pageNo }) => pageNo)).toEqual([1, 2]);
  await answerLast(asked, 'xa', 'bc');
  await answerLast(asked, 'd');
  expect([ids(), list().hasFailed, asked.length]).toEqual(['xabcd', false, 7]);
});

test('an end that is reached while the list is renewed brings the next page after that', async () => {
  const { asked, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => void list().renew());
  act(() => list().loadMore());
  await answerLast(asked, 'ab');
  expect(asked.map(({ pageNo }) => pageNo)).toEqual([1, 1, 2]);
  await answerLast(asked, 'cd');
  expect([ids(), list().isAsking]).toEqual(['abcd', false]);
});

test.each(['', 'ab', 'b'])('a page without a new row (%j) ends the list, whatever it says of itself', async (rows) => {
  const { asked, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  await answerLast(asked, 'ab', rows);
  act(() => list().loadMore());
  expect([ids(), list().isLastPage, asked.length]).toEqual(['ab', true, 3]);
});

test('a list that grows meanwhile is asked for more at its end, and an empty page leaves it as it is', async () => {
  const { asked, list, ids } = open({ asksOn: true });
  await act(async () => asked[0].answer('ab', true));
  for (const rows of ['', 'bc']) {
    act(() => list().loadMore());
    const [now, next] = asked.slice(-2);
    expect([now.pageNo, next.pageNo]).toEqual([1, 2]);
    await act(async () => {
      now.answer('ab', !rows);
      next.answer(rows, true);
    });
  }
  expect([ids(), list().isLastPage]).toEqual(['abc', true]);
});

test('another key empties the list at once, and a late answer to the earlier one is dropped', async () => {
  const { asked, rerender, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  rerender({ key: 'faulty' });
  expect(list()).toMatchObject({ value: undefined, state: 'loading' });
  await act(async () => asked[3].answer('f'));
  await act(async () => {
    asked[1].answer('ab');
    asked[2].answer('cd');
  });
  expect([ids(), asked[3].pageNo]).toEqual(['f', 1]);
});

test('whoever comes back finds as many pages as before, with what has changed meanwhile', async () => {
  const { asked, rerender, list, ids } = open();
  await answerLast(asked, 'ab');
  act(() => list().loadMore());
  await answerLast(asked, 'ab', 'cd');
  mockFocused = false;
  rerender({ key: 'all' });
  expect(asked).toHaveLength(3);

  mockFocused = true;
  rerender({ key: 'all' });
  expect(asked.slice(3).map(({ pageNo }) => pageNo)).toEqual([1, 2]);
  await act(async () => asked[3].answer('nb'));
  expect(ids()).toBe('abcd');
  await act(async () => asked[4].answer('d'));
  expect([ids(), list().isAsking]).toEqual(['nbd', false]);
});

test('a long list is renewed quietly, a few pages at a time, and no further once it is left', async () => {
  const { asked, rerender, list } = open();
  const show = (isFocused: boolean) => {
    mockFocused = isFocused;
    rerender({ key: 'all' });
  };
  await answerLast(asked, 'a');
  for (const place of [1, 2, 3, 4]) {
    act(() => list().loadMore());
    await answerLast(asked, 'abcde'[place - 1], 'abcde'[place]);
  }
  const before = asked.length;
  show(false);
  show(true);
  const pages = () => asked.slice(before).map(({ pageNo }) => pageNo);
  expect(pages()).toEqual([1, 2, 3]);
  await answerLast(asked, 'x', 'x', 'x');
  expect(pages()).toEqual([1, 2, 3, 4, 5]);
  expect(asked.slice(before).every(({ isQuiet }) => isQuiet)).toBe(true);

  show(false);
  show(true);
  show(false);
  await answerLast(asked, 'x', 'x', 'x');
  expect(pages()).toEqual([1, 2, 3, 4, 5, 1, 2, 3]);
});

test.each([
  ['nothing has changed', ['a', 'b', 'c', 'j', 'k', 'l'], 'abcdefghijkl'],
  ['a row has come', ['x', 'a', 'b', 'i', 'j', 'k'], 'xabcdefghijk'],
  ['a row has gone', ['a', 'c', 'd', 'k', 'l', 'm'], 'acdefghijklm'],
  ['one between has gone, so that all are asked for', ['a', 'b', 'c', 'k', 'l', 'm'], undefined],
])('of a very long list the ends are renewed, and none of the rows between is lost: %s', async (_, ends, expected) => {
  const { asked, rerender, list, ids } = open();
  await answerLast(asked, 'a');
  for (let place = 1; place < 12; place++) {
    act(() => list().loadMore());
    await answerLast(asked, 'abcdefghijkl'[place - 1], 'abcdefghijkl'[place]);
  }
  const before = asked.length;
  for (const id of 'af') act(() => list().change(id, { isFollowed: true }));
  mockFocused = false;
  rerender({ key: 'all' });
  mockFocused = true;
  rerender({ key: 'all' });
  await answerLast(asked, ...ends.slice(0, 3));
  await answerLast(asked, ...ends.slice(3));
  expect(asked.slice(before, before + 6).map(({ pageNo }) => pageNo)).toEqual([1, 2, 3, 10, 11, 12]);
  if (!expected) return expect(asked.slice(-3).map(({ pageNo }) => pageNo)).toEqual([1, 2, 3]);
  expect([asked.length, ids(), list().isAsking]).toEqual([before + 6, expected, false]);
  expect(list().value?.filter(({ isFollowed }) => isFollowed)).toEqual([{ id: 'f', isFollowed: true }]);
  act(() => list().loadMore());
  expect(asked.slice(-2).map(({ pageNo }) => pageNo)).toEqual([12, 13]);
});

test('a changed row is shown so, also with further pages, until the list is asked for again', async () => {
  const { asked, list } = open();
  const followed = () => list().value?.map(({ isFollowed }) => isFollowed);
  await act(async () => asked[0].answer('ab'));
  act(() => list().change('b', { isFollowed: true }));
  act(() => list().loadMore());
  await answerLast(asked, 'ab', 'c');
  expect(followed()).toEqual([undefined, true, undefined]);
  act(() => void list().reload());
  await answerLast(asked, 'ab');
  expect(followed()).toEqual([undefined, undefined]);
});
