import { wholeList } from './wholeList';
import { wholePage } from './wholePage';

const outcome = (check: () => unknown) => {
  try {
    return check();
  } catch (error) {
    return (error as { problem: string }).problem;
  }
};

test.each([
  [['a'], ['a']],
  [null, []],
  [{}, 'unreadable'],
  ['a', 'unreadable'],
  [['a', null], 'unreadable'],
])('%j as a list and as the rows of a page', (rows, result) => {
  expect(outcome(() => wholeList(rows as string[]))).toEqual(result);
  const page = { content: rows as string[], totalPageCount: 1 };
  expect(outcome(() => wholePage(page))).toEqual(typeof result === 'string' || !rows ? 'unreadable' : page);
});

const emptyPage = { content: [], totalPageCount: 0 };

test.each<[unknown, unknown]>([
  [{ content: null, totalPageCount: 0 }, emptyPage],
  [{ totalPageCount: null }, emptyPage],
  [{}, emptyPage],
  [{ content: ['a'] }, { content: ['a'], totalPageCount: 0 }],
  [{ totalPageCount: 2 }, 'unreadable'],
  [null, 'unreadable'],
  ['', 'unreadable'],
])('%j as a page', (reply, result) => {
  expect(outcome(() => wholePage(reply as typeof emptyPage))).toEqual(result);
});
