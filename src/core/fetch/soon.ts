import { pause } from './pause';

const nothing = () => undefined;

/** The answer; nothing when there is none, or none within that many milliseconds, as on a line that is dead. */
export async function soon<Answer>(answer: Promise<Answer>, within = 10_000): Promise<Answer | undefined> {
  const wait = new AbortController();
  const known = await Promise.race([answer.catch(nothing), pause(within, wait.signal).then(nothing, nothing)]);
  wait.abort();
  return known;
}
