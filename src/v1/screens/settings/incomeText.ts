import { inUnit, numberFormatter } from '@/core/format/formatHelpers';

/** What a kWh earns, such as "0.25 EUR/kWh"; empty before it has been set. */
export const incomeText = (income?: string | number | null, currency?: string | null): string =>
  (income || income === 0) && currency ? inUnit(numberFormatter({ value: income }), `${currency}/kWh`) : '';
