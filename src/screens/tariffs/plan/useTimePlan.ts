import { useRef, useState } from 'react';
import { useSendSheet } from '@/components/settings/useSendSheet';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { followPlan, readPlan, sendPlan } from '@/device/link/cloudRelay';
import { planRegisters, sortByTimeRange, type TimePlan, type ToUSlot, timePlanOf } from '@/device/settings/timePlan';

type Draft = Pick<TimePlan, 'slots' | 'interval'>;

interface Work extends Draft {
  sn: string;
  /** The device has taken it. */
  isSent?: true;
}

const hasTime = ({ timeRange }: ToUSlot) => timeRange !== '--';

/** The plan of a device: as it was read, then as it was changed here, until it is sent or read again. */
export function useTimePlan(sn: string) {
  const { t } = useI18nFormat();
  const [stored, setStored] = useState<Work>();
  const work = stored?.sn === sn ? stored : undefined;
  const latest = useRef(work);
  latest.current = work;

  const fetched = useFetched(
    sn,
    async (signal) => {
      const replaced = latest.current;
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

  const { send, sheet } = useSendSheet();
  const written = useRef(0);
  const confirm = async () => {
    const title = t('directConnection.quickSetting.chargeManager');
    // From now on a read that is still under way replaces nothing.
    const sent: Work = { ...draft, sn };
    setStored(sent);
    const failed = await send([{ code: 'toUManager', title }], async (signal) => {
      // Somebody else may have put more slots into the device by now, and a plan that failed may have arrived in part.
      const { groupCount } = timePlanOf(await readPlan(sn, signal));
      const groups = planRegisters(sent.slots, Math.max(groupCount, written.current));
      written.current = groups.length / 2;
      await sendPlan(sn, groups, sent.interval);
      return (await followPlan(sn, signal)) === 'SUCCESS' ? [] : ['toUManager'];
    });
    if (!failed.length) setStored((now) => (now === sent ? { ...sent, isSent: true } : now));
  };

  return {
    fetched,
    ...draft,
    change,
    canConfirm: !!kept && !kept.isSent && draft.slots.length > 0 && draft.slots.every(hasTime),
    confirm,
    sheet,
  };
}
