import { poll } from './poll';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Polls three times, a second apart, and tells the end and how often it asked. */
async function run(answers: (string | Error)[], leaveAfter?: number) {
  const page = new AbortController();
  let asked = 0;
  const ask = async () => {
    const answer = answers[Math.min(asked++, answers.length - 1)];
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const until = (answer: string) => answer === 'done';
  const end = poll(ask, { every: 1000, times: 3, until, signal: page.signal }).catch(({ message }) => message);
  if (leaveAfter !== undefined) {
    await jest.advanceTimersByTimeAsync(leaveAfter);
    page.abort();
  }
  await jest.runAllTimersAsync();
  return [await end, asked];
}

test.each<[string, Parameters<typeof run>, Awaited<ReturnType<typeof run>>]>([
  ['a good answer', [['wait', 'done']], ['done', 2]],
  ['no good answer', [['wait']], [undefined, 3]],
  ['a failed request', [['wait', new Error('no network')]], ['no network', 2]],
  ['the end of the page', [['wait'], 1500], ['The page was left.', 2]],
])('%s ends it', async (_, given, outcome) => {
  expect(await run(...given)).toEqual(outcome);
});
