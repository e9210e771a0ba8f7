import { pause } from './pause';

interface PollOptions<Answer> {
  /** Milliseconds between two tries. */
  every: number;
  times: number;
  until: (answer: Answer) => boolean;
  signal?: AbortSignal;
}

/** Asks until the answer is good; undefined when it never was. A failed request and the signal end it. */
export async function poll<Answer>(
  ask: () => Promise<Answer>,
  { every, times, until, signal }: PollOptions<Answer>,
): Promise<Answer | undefined> {
  for (let count = 1; count <= times; count++) {
    const answer = await ask();
    if (until(answer)) return answer;
    // After the last try too: whoever goes on asking keeps the rhythm.
    await pause(every, signal);
  }
  return undefined;
}
