import { act, renderHook } from '@testing-library/react-native';
import { type PageOf, usePagedList } from './usePagedList';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));

type Row = { id: string; isFollowed?: boolean };

beforeEach(() => {
  mockFocused = true;
});

/** A list of rows named by letters; the test answers each request when it likes. */
function open() {
  const asked: { pageNo: number; answer: (ids: string, isLast?: boolean) => void; fail: () => void }[] = [];
  const ask = (pageNo: number) =>
    new Promise<PageOf<Row, string>>((resolve, reject) => {
      const answer = (ids: string, isLast = false) =>
        resolve({ rows: [...ids].map((id) => ({ id })), isLast, more: `told with ${ids}` });
      asked.push({ pageNo, answer, fail: () => reject(new Error()) });
    });
  const { result, rerender } = renderHook(({ key }: { key: string }) => usePagedList(key, ask, ({ id }) => id), {
    initialProps: { key: 'all' },
  });
  return {
    asked,
    rerender,
    list: () => result.current,
    ids: () => result.current.value?.map(({ id }) => id).join(''),
  };
}

test('pages follow each other, also after one that failed; a row on two of them is shown once', async () => {
  const { asked, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  act(() => list().loadMore());
  expect(asked).toHaveLength(2);
  await act(async () => asked[1].fail());
  expect([ids(), list().hasFailed]).toEqual(['ab', true]);

  act(() => list().loadMore());
  expect(asked[2].pageNo).toBe(2);
  await act(async () => asked[2].answer('bc', true));
  act(() => list().loadMore());
  expect([ids(), asked.length, list().more]).toEqual(['abc', 3, 'told with bc']);

  act(() => void list().reload());
  await act(async () => asked[3].answer('x'));
  expect([ids(), asked[3].pageNo, list().isLastPage]).toEqual(['x', 1, false]);
});

test('another key empties the list at once, and a late answer to the earlier one is dropped', async () => {
  const { asked, rerender, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  rerender({ key: 'faulty' });
  expect(list()).toMatchObject({ value: undefined, state: 'loading' });
  await act(async () => asked[2].answer('f'));
  await act(async () => asked[1].answer('cd'));
  expect([ids(), asked[2].pageNo]).toEqual(['f', 1]);
});

test('whoever comes back finds as many pages as before, with what has changed meanwhile', async () => {
  const { asked, rerender, list, ids } = open();
  await act(async () => asked[0].answer('ab'));
  act(() => list().loadMore());
  await act(async () => asked[1].answer('cd'));
  mockFocused = false;
  rerender({ key: 'all' });
  expect(asked).toHaveLength(2);

  mockFocused = true;
  rerender({ key: 'all' });
  expect(asked.slice(2).map(({ pageNo }) => pageNo)).toEqual([1, 2]);
  await act(async () => asked[2].answer('nb'));
  expect(ids()).toBe('abcd');
  await act(async () => asked[3].answer('d'));
  expect([ids(), list().isAsking]).toEqual(['nbd', false]);
});

test('a long list is renewed a few pages at a time, and no further once it is left', async () => {
  const { asked, rerender, list } = open();
  const show = (isFocused: boolean) => {
    mockFocused = isFocused;
    rerender({ key: 'all' });
  };
  for (const place of [0, 1, 2, 3, 4]) {
    await act(async () => asked[place].answer('abcde'[place]));
    if (place < 4) act(() => list().loadMore());
  }
  show(false);
  show(true);
  const pages = () => asked.slice(5).map(({ pageNo }) => pageNo);
  expect(pages()).toEqual([1, 2, 3]);
  await act(async () => {
    for (const { answer } of asked.slice(5)) answer('x');
  });
  expect(pages()).toEqual([1, 2, 3, 4, 5]);

  show(false);
  show(true);
  show(false);
  await act(async () => {
    for (const { answer } of asked.slice(10)) answer('x');
  });
  expect(pages()).toEqual([1, 2, 3, 4, 5, 1, 2, 3]);
});

test('a changed row is shown so, also with further pages, until the list is asked for again', async () => {
  const { asked, list } = open();
  const followed = () => list().value?.map(({ isFollowed }) => isFollowed);
  await act(async () => asked[0].answer('ab'));
  act(() => list().change('b', { isFollowed: true }));
  act(() => list().loadMore());
  await act(async () => asked[1].answer('c'));
  expect(followed()).toEqual([undefined, true, undefined]);
  act(() => void list().reload());
  await act(async () => asked[2].answer('ab'));
  expect(followed()).toEqual([undefined, undefined]);
});
