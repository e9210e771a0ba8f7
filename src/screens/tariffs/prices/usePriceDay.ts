import dayjs from 'dayjs';
import { useState } from 'react';
import { type ElectricStrategyDay, GetDynamicSetting, GetElectricStrategy, type StrategyPoint } from '@/api/stationApi';
import type { DynamicPriceUserSetting } from '@/api/types';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useReturnRefresh } from '@/core/fetch/useReturnRefresh';
import { getTimeCell, pricesOf } from '../shared/priceThresholdRules';

/** A day's prices and the setting by which they were planned with. */
export interface PriceDay extends Omit<ElectricStrategyDay, 'points'> {
  setting: DynamicPriceUserSetting;
  points: readonly StrategyPoint[];
  /** The minutes for which each price applies. */
  timeCell: number;
}

export interface PricesInView extends Fetched<PriceDay> {
  isToday: boolean;
  /** Of the prices, such as "€/kWh". */
  unit: string;
  showToday: (isToday: boolean) => void;
}

async function fetchDay(sn: string, date: string): Promise<PriceDay> {
  const [setting, day] = await Promise.all([GetDynamicSetting(sn), GetElectricStrategy(sn, date)]);
  const { source } = setting ?? {};
  return {
    ...day,
    setting: setting ?? {},
    points: day?.points ?? [],
    timeCell: getTimeCell(source),
  };
}

const today = () => dayjs().format('YYYY-MM-DD');

/** The prices of today or tomorrow for an inverter, with what it is to do. */
export function usePriceDay(sn: string): PricesInView {
  const [isToday, showToday] = useState(true);
  const [, noteDay] = useState(today);
  // Draws the page again when it is open at midnight, or was in the background.
  useRegularRefresh(() => noteDay(today()));
  const date = dayjs()
    .add(isToday ? 0 : 1, 'day')
    .format('YYYY-MM-DD');
  const day = useFetched(`${sn} ${date}`, () => fetchDay(sn, date), {
    isEmpty: ({ points }) => !pricesOf(points).length,
  });
  useReturnRefresh(() => void day.reload());
  return { ...day, isToday, showToday, unit: day.value?.profileUnit || '€/kWh' };
}
