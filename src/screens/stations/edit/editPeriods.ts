import type { PricePeriod } from '@/core/session/sessionGlobals';

type Prices = Omit<PricePeriod, 'endTime'>;

/** The latest period with other prices or another first day. */
export const withLatest = (periods: readonly PricePeriod[], prices: Prices): PricePeriod[] => [
  ...periods.slice(0, -1),
  { ...prices, endTime: '' },
];

/** One more period, with whose first day the one before ends. */
export const withNext = (periods: readonly PricePeriod[], prices: Prices): PricePeriod[] => [
  ...endedOn(periods, prices.beginTime),
  { ...prices, endTime: '' },
];

/** The one before the latest goes on without an end. */
export const withoutLatest = (periods: readonly PricePeriod[]): PricePeriod[] => endedOn(periods.slice(0, -1), '');

const endedOn = (periods: readonly PricePeriod[], endTime: string) =>
  periods.map((period, index) => (index === periods.length - 1 ? { ...period, endTime } : period));
