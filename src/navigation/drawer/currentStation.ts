import type { OwnerStationCard } from '@/api/ownerStationApi';
import type { StoreState } from '@/core/store/store';

type ChosenStation = StoreState['user']['ownerSelectStation'];

export const chosen = ({ _id, stationName }: Pick<OwnerStationCard, '_id' | 'stationName'>): ChosenStation => ({
  id: _id,
  name: stationName,
});

/** The station that the owner's pages show: the present one under its latest name, else the first, else none. */
export function currentStation(
  stations: Pick<OwnerStationCard, '_id' | 'stationName'>[],
  present: ChosenStation,
): ChosenStation {
  const station = stations.find(({ _id }) => _id === present.id) ?? stations[0];
  return station ? chosen(station) : {};
}
