import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import type { IdV1 } from '@/core/navigation/params/v1/records';

/** What the server tells of a station. Without a station nothing is asked; then, as without an answer, nothing is known. */
export const useOfStation = <T extends object>(
  stationId: IdV1 | undefined,
  ask: (query: { id: IdV1 }) => Promise<T | null>,
): Fetched<Partial<T>> =>
  useFetched(String(stationId), async () => (stationId ? await ask({ id: stationId }) : null) ?? {});
