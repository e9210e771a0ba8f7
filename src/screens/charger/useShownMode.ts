import { useState } from 'react';
import type { ChargerBaseInfo } from '@/api/deviceApi';
import { ChargeMode, type ChargeModeName } from './chargeStatus';

/** The mode that the page shows: the user's choice until the charger goes over to something else, then the charger's own. */
export function useShownMode({ chargerStatus, csRunControlModelEnum }: Partial<ChargerBaseInfo>) {
  const told = csRunControlModelEnum || 'FAST_CHARGE';
  const state = `${chargerStatus} ${csRunControlModelEnum}`;
  const [choice, setChoice] = useState<{ state: string; mode: ChargeModeName }>();
  if (choice && choice.state !== state) setChoice(undefined);

  const chargeMode = choice?.state === state ? choice.mode : told;
  const choose = (mode: ChargeModeName) => setChoice({ state, mode });
  return {
    chargeMode,
    isSchedule: ChargeMode[chargeMode]?.type !== 1,
    choose,
    changeTab: () => {
      if (chargeMode !== 'SCHEDULE_CHARGE') choose('SCHEDULE_CHARGE');
      else choose(told === 'GREEN_CHARGE' ? 'GREEN_CHARGE' : 'FAST_CHARGE');
    },
  };
}
