import { AddressPicker } from '@/components/map/AddressPicker';
import { useResult } from '@/core/navigation/answers';
import type { StationAddress } from '@/core/navigation/params/utility';
import { usePageParams } from '@/core/navigation/usePageParams';

/** Chooses where a station lies. */
export default function AddressSelect() {
  const { stationAddress } = usePageParams('/common/station-address');
  const give = useResult<StationAddress>();
  return <AddressPicker start={stationAddress} onConfirm={give} />;
}
