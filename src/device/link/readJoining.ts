import { poll } from '@/core/fetch/poll';
import { runningTime } from '@/core/fetch/runningTime';
import { readFields } from './fields';

const joined = 2;
const failed = 3;
/** In ms. Answers may be late or never come, so that the number of questions alone does not bound it. */
const longestWait = 31_000;

/** Follows a datalogger that joins a network, to tell whether it has succeeded. */
export async function readJoining(field: 'NetWorkState' | 'wifiState', signal: AbortSignal): Promise<boolean> {
  const limit = new AbortController();
  const end = () => limit.abort();
  signal.addEventListener('abort', end);
  runningTime(longestWait, limit.signal).then(end, () => {});
  // Whoever joins a network may miss a question.
  const ask = () =>
    readFields([field], { signal: limit.signal }).then(
      (values) => values[field],
      () => undefined,
    );
  const isOver = (state: unknown) => state === joined || state === failed;
  try {
    return (await poll(ask, { every: 3000, times: 10, until: isOver, signal: limit.signal })) === joined;
  } catch (error) {
    if (signal.aborted) throw error;
    return false;
  } finally {
    end();
    signal.removeEventListener('abort', end);
  }
}
