import { useState } from 'react';
import { RunDynamicStrategy } from '@/api/stationApi';
import { useSendSheet } from '@/components/settings/useSendSheet';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { takePlan } from '../shared/takePlan';

/** Lets an inverter follow the prices from now on. It goes on when its sheet has been closed. */
export function useRunStrategy(sn: string) {
  const { t } = useI18nFormat();
  const { send, sheet } = useSendSheet(sn);
  const [state, setState] = useState<'stands' | 'starts' | 'runs'>('stands');

  const run = () => {
    setState('starts');
    const line = { code: 'strategy', title: t('station.systemStrategy'), value: t('intelligent.mode') };
    void send([line], async (signal) => {
      try {
        await takePlan(sn, () => RunDynamicStrategy(sn), signal);
        setState('runs');
        return { failed: [] };
      } catch (error) {
        setState('stands');
        throw error;
      }
    });
  };

  return { state, run, sheet };
}
