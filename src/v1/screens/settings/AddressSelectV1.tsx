import { AddressPicker } from '@/components/map/AddressPicker';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';

const numberOf = (value: string | number | undefined) => (value ? Number(value) : undefined);

/** Chooses where a station lies. */
export default function AddressSelectV1() {
  const { longitude, latitude, placeText = '' } = usePageParams('/pages/settings/addressSelect');
  const give = useResult('/pages/settings/addressSelect');
  const start = { text: placeText, value: placeText, longitude: numberOf(longitude), latitude: numberOf(latitude) };
  return (
    <AddressPicker
      start={start}
      onConfirm={(place) => give({ longitude: place.longitude, latitude: place.latitude, placeText: place.value })}
    />
  );
}
