import { CloudError } from '@/api/CloudError';
import { getAfciCheckRes } from '@/api/deviceTestApi';
import { poll } from '@/core/fetch/poll';
import { runningTime } from '@/core/fetch/runningTime';
import { unlessLost } from '@/device/link/unlessLost';
import { showNotice } from '@/platform/notices';

const LONGEST_TEST_MS = 140_000;

const isFinal = (answer?: string) => answer === 'Success' || answer === 'Failed';

/**
 * Waits for what a device has found out about its arc-fault detection; undefined when it does not tell in time. Rejects
 * when it could not be asked, and the user is told: it may have passed.
 */
export function arcFaultVerdict(sn: string, signal: AbortSignal): Promise<string | undefined> {
  let isOver = false;
  let isUnanswered = false;
  const ask = async () => {
    isUnanswered = true;
    const text = await unlessLost(getAfciCheckRes(sn));
    isUnanswered = text === undefined;
    return text;
  };
  const guard = runningTime(LONGEST_TEST_MS, signal).then(() => {
    isOver = true;
    if (!isUnanswered) return undefined;
    const failure = new CloudError('no answer');
    showNotice(failure.message);
    throw failure;
  });
  const answer = poll(ask, {
    every: 10_000,
    times: 13,
    until: (text) => isOver || isFinal(text),
    signal,
  });
  return Promise.race([guard, answer.then((text) => text ?? guard)]);
}
