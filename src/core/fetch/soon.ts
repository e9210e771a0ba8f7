import { pause } from './pause';

/** Whether something is so; nothing when that can't be told, or not within 10 s, as on a line that is dead. */
export const soon = (answer: Promise<boolean>): Promise<boolean | undefined> =>
  Promise.race([answer.catch(() => undefined), pause(10_000).then(() => undefined)]);
