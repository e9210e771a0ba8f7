import { useState } from 'react';
import { queryalarmNums } from '@/api/alarmApi';
import { CloudError } from '@/api/CloudError';
import { type ChargerBaseInfo, getChargingStationBase, requestChargingStop } from '@/api/deviceApi';
import { pause } from '@/core/fetch/pause';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useSubmit } from '@/core/fetch/useSubmit';
import { showNotice } from '@/platform/notices';

export const POLL_PAUSE = 5000;

/** So long a charger takes at least until it tells of an order. */
const ORDER_TIME = 4000;

/** An order to a charger; what the charger makes of it shows when it tells its state. */
export type SendOrder = (send: () => Promise<unknown>) => void;

/** The client tells of a disturbance once in a while only; that an order was lost must always be known. */
const tellFailure = (failure: unknown) => {
  if (failure instanceof CloudError && failure.problem !== 'cancelled') showNotice(failure.message);
};

/** A charger as it tells of itself every 5 s, and the way to give it orders, one at a time. */
export function useCharger(sn: string) {
  // A reply without a record changes nothing.
  const charger: Fetched<ChargerBaseInfo | null> = useFetched(
    sn,
    async () => (await getChargingStationBase({ sn })) ?? charger.value ?? null,
  );
  const alarms = useFetched(sn, () => queryalarmNums({ sn }));
  const [isBusy, run] = useSubmit();
  const [isWaiting, setWaiting] = useState(false);

  const poll = () => {
    void charger.reload();
    void alarms.reload();
  };
  useRegularRefresh(poll, !isWaiting, POLL_PAUSE);

  /** Sends an order, which the page waits for a while. Gives the ends of the waiting and of the order. */
  const give = (send: () => Promise<unknown>, signal?: AbortSignal) => {
    setWaiting(true);
    return [
      pause(ORDER_TIME, signal).finally(() => setWaiting(false)),
      send().then(() => void charger.reload(), tellFailure),
    ];
  };
  const order: SendOrder = (send) =>
    void run(async (signal) => {
      await Promise.allSettled(give(send, signal));
      // Until the charger has told what it made of the order, the same one is not offered again; on a bad line that may
      // take minutes.
      if (!signal.aborted) await Promise.race([charger.reload(), pause(ORDER_TIME, signal)]);
    });
  /** Whatever has become of earlier orders, a charge can be stopped, and once more when the reply to that is lost. */
  const stop = () => {
    const [waiting] = give(() => requestChargingStop({ sn }));
    // Until the next regular question a charge that has stopped would look as if it went on.
    void waiting.then(charger.reload);
  };

  return { charger, alarmCount: Number(alarms.value) || 0, isBusy: isBusy || isWaiting, isWaiting, order, stop };
}
