import type { Query } from '@/api/requestAddress';
import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';

/** What is chosen, as a request takes it. Where nothing is chosen a filter narrows nothing. */
export const filterQuery = (choice: FilterChoiceV1 = {}): Query =>
  Object.fromEntries(
    Object.entries(choice).flatMap(([name, value]) => (String(value ?? '') ? [[name, String(value)]] : [])),
  );
