import { CloudError } from '@/api/CloudError';
import { getAfciCheckRes } from '@/api/deviceTestApi';
import { poll } from '@/core/fetch/poll';
import { runningTime } from '@/core/fetch/runningTime';

const LONGEST_TEST_MS = 140_000;

const isFinal = (answer: string) => answer === 'Success' || answer === 'Failed';

/** The test goes on at the device: what a lost network keeps away is asked for again. */
function miss(problem: unknown): string {
  if (problem instanceof CloudError && problem.mayHaveArrived) return '';
  throw problem;
}

/** Waits for what a device has found out about its arc-fault detection; undefined when it does not tell in time. */
export function arcFaultVerdict(sn: string, signal: AbortSignal): Promise<string | undefined> {
  let isOver = false;
  const guard = runningTime(LONGEST_TEST_MS, signal).then(() => {
    isOver = true;
    return undefined;
  });
  const answer = poll(() => getAfciCheckRes(sn).catch(miss), {
    every: 10_000,
    times: 13,
    until: (text) => isOver || isFinal(text),
    signal,
  });
  return Promise.race([guard, answer.then((text) => text ?? guard)]);
}
