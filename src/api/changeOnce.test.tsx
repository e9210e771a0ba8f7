import { act, render, renderHook, screen } from '@testing-library/react-native';
import { session } from '@/core/session/sessionGlobals';
import { NoticeProvider, showNotice } from '@/platform/notices';
import { CloudError, type CloudProblem } from './CloudError';
import { useChangeOnce } from './changeOnce';

jest.mock('@/core/fetch/pause', () => ({ pause: () => new Promise(() => {}) }));

const yes = async () => true;
const no = async () => false;
const failing = async (): Promise<boolean> => {
  throw new CloudError('login expired');
};

test.each<[CloudProblem[], () => Promise<boolean>, boolean]>([
  [['no answer'], yes, true],
  [['no answer'], no, false],
  [['no answer'], failing, false],
  [['refused'], yes, false],
  [['no network', 'refused'], yes, true],
  [['no network', 'login expired'], yes, false],
  [['no network', 'cancelled'], yes, false],
])('a change that ends with %j counts as made if the cloud says so (%p): %p', async (problems, isMade, isDone) => {
  const { result: change } = renderHook(useChangeOnce);
  const attempt = (problem: CloudProblem, answer: () => Promise<boolean>) =>
    change
      .current(() => Promise.reject(new CloudError(problem)), answer)
      .then(
        () => 'made',
        (failure: CloudError) => failure.problem,
      );
  for (const problem of problems.slice(0, -1)) await attempt(problem, no);
  expect(await attempt(problems.at(-1)!, isMade)).toBe(isDone ? 'made' : problems.at(-1));
});

test.each([
  ['once the cloud has denied the change', () => {}, 1],
  ['to nobody who has logged out meanwhile', () => session.end.abort(), 0],
])('a refusal after a lost answer is told %s', async (_, meanwhile, count) => {
  session.end = new AbortController();
  const { result: change } = renderHook(useChangeOnce);
  render(<NoticeProvider />);
  await change.current(() => Promise.reject(new CloudError('no answer')), no).catch(() => {});
  const refused = async () => {
    showNotice('Device not found');
    throw new CloudError('refused');
  };
  let answer = (_isMade: boolean) => {};
  const isMade = () =>
    new Promise<boolean>((resolve) => {
      answer = resolve;
    });
  let outcome: Promise<unknown> | undefined;
  await act(async () => {
    outcome = change.current(refused, isMade).catch(() => 'failed');
  });
  expect(screen.queryByText('Device not found')).toBeNull();
  await act(async () => {
    meanwhile();
    answer(false);
    await outcome;
  });
  expect(screen.queryAllByText('Device not found')).toHaveLength(count);
});
