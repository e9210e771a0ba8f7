import { renderHook } from '@testing-library/react-native';
import { CloudError, type CloudProblem } from './CloudError';
import { useAccountDeletion } from './useAccountDeletion';

jest.mock('@/core/fetch/pause', () => ({ pause: () => new Promise(() => {}) }));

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
