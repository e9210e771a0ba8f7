import type { FormFieldOption } from '@/components/forms/formFieldOption';
import type { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { dataSourceOption } from '../shared/PriceSource';
import { type PriceCountries, type PriceForm, zoneItem, zonesOf } from './priceMarket';

/** The fields that tell whose prices apply. */
export function marketFields(
  form: PriceForm,
  countries: PriceCountries,
  t: ReturnType<typeof useI18nFormat>['t'],
): FormFieldOption[] {
  const zones = zonesOf(form, countries);
  const dataList = (countries[form.source] ?? []).map(({ countryName, countryKey, biddingZone }) => ({
    text: countryName,
    value: countryKey,
    biddingZone,
  }));
  const link = { type: 'AIModeRegionOrTimeZone', isShown: true, isRequired: true } as const;
  return [
    { key: 'source', type: 'pick', title: t('AIMode.dataSource'), isShown: true, options: dataSourceOption },
    {
      ...link,
      key: 'region',
      title: t('overView.country'),
      placeholder: t('base.pleaseSelect'),
      extraParams: { isRegion: true, dataList },
    },
    {
      ...link,
      key: 'timeZone',
      title: t('AIMode.region'),
      placeholder: t('base.pleaseSelect'),
      displayText: zones.length || form.timeZone ? undefined : t('AIMode.selectCountryFirst'),
      disabled: !zones.length,
      extraParams: { isRegion: false, dataList: zones.map(zoneItem) },
    },
  ];
}
