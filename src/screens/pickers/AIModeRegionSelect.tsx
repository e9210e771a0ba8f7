import { getIntelligentModeCountryList } from '@/api/commonApi';
import { usePageTitle } from '@/components/header/usePageTitle';
import { OptionPage } from '@/components/pickers/OptionPage';
import { usePicker } from '@/components/pickers/usePicker';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { usePageParams } from '@/core/navigation/usePageParams';
import type { OptionItem } from '@/core/store/types';

type Params = RouteParams['/common/AIModeRegionOrTimeZone'];

/** What the page gives: a country brings its bidding zones along. */
export type MarketChoice = OptionItem & { timeZoneList?: string[] };

async function fetchCountries(): Promise<Params['dataList']> {
  const countries = await getIntelligentModeCountryList();
  return countries.map(({ countryName, countryKey, biddingZone }) => ({
    text: countryName,
    value: countryKey,
    biddingZone,
  }));
}

/** Chooses a country of the price market, or a bidding zone of one. */
export default function AIModeRegionSelect() {
  const { t } = useI18nFormat();
  const { isRegion = false, dataList = [] } = usePageParams('/common/AIModeRegionOrTimeZone');
  const { present, give } = usePicker<MarketChoice>(isRegion ? 'region' : 'timeZone');
  const isFetched = isRegion && dataList.length === 0;
  const countries = useFetched(isFetched ? 'countries' : null, fetchCountries);

  usePageTitle(t(isRegion ? 'overView.country' : 'AIMode.region'));

  const list = (items: NonNullable<Params['dataList']>) => (
    <OptionPage
      items={items}
      isChosen={(item) => item.value === present?.value}
      onChoose={({ text, value, biddingZone }) =>
        give(isRegion ? { text, value, timeZoneList: biddingZone } : { text, value })
      }
    />
  );
  return isFetched ? <StateView of={countries}>{list}</StateView> : list(dataList);
}
