import { pause } from './pause';

/** The answer; nothing when there is none, or none within that many milliseconds, as on a line that is dead. */
export const soon = <Answer>(answer: Promise<Answer>, within = 10_000): Promise<Answer | undefined> =>
  Promise.race([answer.catch(() => undefined), pause(within).then(() => undefined)]);
