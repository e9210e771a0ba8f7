import { useRef, useState } from 'react';
import { useSendSheet } from '@/components/settings/useSendSheet';
import { isAskedQuietly } from '@/core/fetch/quietly';
import { useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { readPlan, sendPlan } from '@/device/link/cloudRelay';
import { writeInTurn, writesSettled } from '@/device/link/writeQueue';
import { isWholeSlot, planRegisters, sortByTimeRange, type TimePlan, timePlanOf } from '@/device/settings/timePlan';
import { planTaken } from '../shared/takePlan';

type Draft = Pick<TimePlan, 'slots' | 'interval'>;

interface Work extends Draft {
  sn: string;
}

/** The plan of a device: as it was read, then as it was changed here, until it is sent or read again. */
export function useTimePlan(sn: string) {
  const { t } = useI18nFormat();
  const [stored, setStored] = useState<Work>();
  const work = stored?.sn === sn ? stored : undefined;
  /** On its way to the device, or taken by it. */
  const [sent, setSent] = useState<Work>();
  const latest = useLatest(() => ({ work, isSent: work === sent }));
  /** How many plans are on their way to the device. */
  const pending = useRef(0);

  const fetched = useFetched(
    sn,
    async (signal) => {
      const { work, isSent } = latest();
      // Only a press gives up what is still to be sent. Until the device has taken a plan, the cloud may tell the one before.
      const replaced = pending.current || (isAskedQuietly() && !isSent) ? undefined : work;
      await writesSettled(sn, signal);
      return { ...timePlanOf(await readPlan(sn, signal)), replaced };
    },
    { asksOnce: true },
  );
  const { value } = fetched;
  // What was changed while the plan was being read stays.
  const kept = work && value?.replaced !== work ? work : undefined;
  const draft: Draft = kept ?? value ?? { slots: [], interval: 30 };

  const change = (changes: Partial<Draft>) => {
    const { slots, interval } = { ...draft, ...changes };
    setStored({ sn, slots: sortByTimeRange(slots), interval });
  };

  const { send, sheet } = useSendSheet(sn);
  const written = useRef(0);
  const confirm = async () => {
    const title = t('directConnection.quickSetting.chargeManager');
    // From now on a read that is still under way replaces nothing.
    const mine: Work = { ...draft, sn };
    setStored(mine);
    setSent(mine);
    await send([{ code: 'toUManager', title }], async (signal) => {
      const post = async () => {
        // Somebody else may have put more slots into the device by now, and a plan that failed may have arrived in part.
        const { groupCount } = timePlanOf(await readPlan(sn, signal));
        const groups = planRegisters(mine.slots, Math.max(groupCount, written.current));
        written.current = groups.length / 2;
        await sendPlan(sn, groups, mine.interval);
      };
      let isTaken = false;
      pending.current++;
      try {
        await writeInTurn(sn, post);
        await planTaken(sn, signal);
        isTaken = true;
        return { failed: [] };
      } finally {
        pending.current--;
        if (!isTaken) setSent((now) => (now === mine ? undefined : now));
      }
    });
  };

  const isWhole = draft.slots.every(isWholeSlot);
  const hasSlots = draft.slots.length > 0 || !!value?.slots.length || written.current > 0;

  return {
    fetched,
    ...draft,
    change,
    /** There is something to send, if only that the device is to forget its slots. */
    canConfirm: !!kept && kept !== sent && isWhole && hasSlots,
    confirm,
    sheet,
  };
}
