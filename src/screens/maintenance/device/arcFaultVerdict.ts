import { getAfciCheckRes } from '@/api/deviceTestApi';
import { pause } from '@/core/fetch/pause';
import { poll } from '@/core/fetch/poll';

const LONGEST_TEST_MS = 140_000;

const isFinal = (answer: string) => answer === 'Success' || answer === 'Failed';

/** Waits for what a device has found out about its arc-fault detection; undefined when it does not tell in time. */
export function arcFaultVerdict(sn: string, signal: AbortSignal): Promise<string | undefined> {
  let isOver = false;
  const guard = pause(LONGEST_TEST_MS, signal).then(() => {
    isOver = true;
    return undefined;
  });
  const answer = poll(() => getAfciCheckRes(sn), {
    every: 10_000,
    times: 13,
    until: (text) => isOver || isFinal(text),
    signal,
  });
  return Promise.race([guard, answer.then((text) => text ?? guard)]);
}
