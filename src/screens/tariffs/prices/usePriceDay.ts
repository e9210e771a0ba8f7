import dayjs from 'dayjs';
import { useState } from 'react';
import { type ElectricStrategyDay, GetDynamicSetting, GetElectricStrategy, type StrategyPoint } from '@/api/stationApi';
import type { DynamicPriceUserSetting } from '@/api/types';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useToday } from '@/core/fetch/useToday';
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

/** The prices of today or tomorrow for an inverter, with what it is to do. */
export function usePriceDay(sn: string): PricesInView {
  const [isToday, showToday] = useState(true);
  const today = useToday();
  const date = isToday ? today : dayjs(today).add(1, 'day').format('YYYY-MM-DD');
  const day = useFetched(`${sn} ${date}`, () => fetchDay(sn, date), {
    isEmpty: ({ points }) => !pricesOf(points).length,
  });
  return { ...day, isToday, showToday, unit: day.value?.profileUnit || '€/kWh' };
}
