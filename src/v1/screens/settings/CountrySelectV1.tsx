import { useFetched } from '@/core/fetch/useFetched';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getCountryListV1 } from '@/v1/api/systemApiV1';
import { ChoiceList } from './ChoiceList';

/** Chooses a country. */
export default function CountrySelectV1() {
  const { countryId } = usePageParams('/pages/settings/countrySelect');
  const answer = useResult('/pages/settings/countrySelect');
  const countries = useFetched('countries', getCountryListV1, { asksOnce: true });
  return (
    <ChoiceList
      of={countries}
      present={countryId}
      onChoose={({ id, name }) => answer({ countryId: id, countryName: name })}
    />
  );
}
