import { memo, useEffect, useRef } from 'react';
import { getPercentageDataByOwner } from '@/api/ownerStationApi';
import { getPercentageDataByDis } from '@/api/stationApi';
import type { DateKind } from '@/components/filters/dateSteps';
import { useFetched } from '@/core/fetch/useFetched';
import { useStore } from '@/core/store/store';
import { EnergyBalance } from './EnergyBalance';

export interface EnergyBalanceCardProps {
  stationId?: string;
  /** Today, where the station stands; nothing is asked for before it is known. */
  stationDate?: string | null;
  /** Each new record loads the figures anew, also one with the same values. */
  charParams: { date: string; dateType: DateKind };
  /** Shows the two rings. */
  showPercent?: boolean;
}

const requests: Record<string, typeof getPercentageDataByDis | undefined> = {
  DISTRIBUTOR: getPercentageDataByDis,
  PLANT: getPercentageDataByDis,
  OWNER: getPercentageDataByOwner,
};

/** The energy balance of the period that the page's chart shows; stands in the card of that chart. */
export const EnergyBalanceCard = memo(function EnergyBalanceCard({
  stationId,
  stationDate,
  charParams,
  showPercent,
}: EnergyBalanceCardProps) {
  const { userType = '' } = useStore((state) => state.app.appUserInfo);
  const request = requests[userType];
  const { date, dateType } = charParams;
  // Without a date the server answers for the whole lifetime.
  const hasPeriod = date !== '' || dateType === 'toDate' || dateType === 'ALL_YEAR';
  const isReady = request && stationId && stationDate && hasPeriod;
  const { state, value, reload } = useFetched(isReady ? `${stationId} ${date}` : null, () =>
    request!({ stationId: stationId!, date }),
  );

  const last = useRef(charParams);
  useEffect(() => {
    if (last.current !== charParams && last.current.date === date) void reload();
    last.current = charParams;
  }, [charParams, date, reload]);

  return <EnergyBalance data={value} showPercent={showPercent} state={state} onRetry={() => void reload()} />;
});
