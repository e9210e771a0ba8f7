import { poll } from '@/core/fetch/poll';
import { readFields } from './fields';

const joined = 2;
const failed = 3;

/** Follows a datalogger that joins a network, to tell whether it has succeeded. */
export async function readJoining(field: 'NetWorkState' | 'wifiState', signal: AbortSignal): Promise<boolean> {
  // Whoever joins a network may miss a question.
  const ask = () =>
    readFields([field], { signal }).then(
      (values) => values[field],
      () => undefined,
    );
  const isOver = (state: unknown) => state === joined || state === failed;
  return (await poll(ask, { every: 3000, times: 10, until: isOver, signal })) === joined;
}
