import { renderHook } from '@testing-library/react-native';
import { CloudError, type CloudProblem } from './CloudError';
import { canLogIn, useAccountChange, useAccountDeletion } from './useAccountChange';
import { login } from './userApi';

jest.mock('@/core/fetch/pause', () => ({ pause: () => new Promise(() => {}) }));

jest.mock('./userApi', () => ({ login: jest.fn() }));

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
  const { result: change } = renderHook(useAccountChange);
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

type Answer = 'open' | 'over' | 'no answer';

test.each<[was: string, tries: [before: Answer, problem: CloudProblem, after?: Answer][], outcome: string]>([
  ['done, and its answer lost', [['open', 'no answer', 'over']], 'deleted'],
  [
    'done on a line that went dead',
    [
      ['open', 'no answer', 'no answer'],
      ['over', 'login expired'],
    ],
    'deleted',
  ],
  [
    'never received, and the session expired since',
    [
      ['open', 'no network', 'open'],
      ['over', 'login expired'],
    ],
    'login expired',
  ],
  [
    'refused, and the session expired since',
    [
      ['open', 'refused'],
      ['over', 'login expired'],
    ],
    'login expired',
  ],
  ['sent after the session was over', [['over', 'no network', 'over']], 'no network'],
])('a deletion of the account that was %s: %j', async (_, tries, outcome) => {
  const answers = tries.flatMap(([before, , after]) => [before, ...(after ? [after] : [])]);
  const isSessionOpen = async () => {
    const answer = answers.shift();
    if (answer === 'no answer') throw new CloudError(answer);
    return answer === 'open';
  };
  const { result: remove } = renderHook(() => useAccountDeletion(isSessionOpen));
  const outcomes: string[] = [];
  for (const [, problem] of tries) {
    const attempt = remove.current(() => Promise.reject(new CloudError(problem)));
    outcomes.push(
      await attempt.then(
        () => 'deleted',
        (failure: CloudError) => failure.problem,
      ),
    );
  }
  expect(outcomes.at(-1)).toBe(outcome);
});

test('the account that an owner has had before is not the new one of his organisation', async () => {
  jest.mocked(login).mockResolvedValue(['token', 'OWNER']);
  const kinds = [undefined, true, false];
  expect(await Promise.all(kinds.map((isOwner) => canLogIn('ann@example.com', 'secret', isOwner)))).toEqual([
    true,
    true,
    false,
  ]);
});
