import type { PriceCountry } from '@/api/commonApi';
import type { DynamicPriceUserSetting } from '@/api/types';
import type { OptionItem } from '@/core/store/types';
import { countries as allCountries } from '@/i18n/reference/countries';
import { Entsoe, entsoeSweden, Octopus } from '../shared/PriceSource';
import { type Charges, chargesOf } from './verifyFee';

export type PriceCountries = Record<string, readonly PriceCountry[] | undefined>;

/** A country with its bidding zones, if these are known. */
export type Market = OptionItem & { timeZoneList?: readonly string[] };

/** Where the prices come from, and what is added to them. */
export interface PriceForm extends Charges {
  source: string;
  region?: Market;
  /** The bidding zone. */
  timeZone?: OptionItem;
  /** The charges were set back, since another market may have another currency. */
  isToCheck?: boolean;
}

/** Sources with the prices of one country only. */
const onlyCountry: Record<string, string | undefined> = {
  [Octopus]: 'config.station.country.186',
  [entsoeSweden]: 'config.station.country.171',
};

export function priceFormOf(setting: DynamicPriceUserSetting): PriceForm {
  const { source, countryId, countryName = '', biddingZone } = setting;
  return {
    ...chargesOf(setting),
    source: source || Entsoe,
    region: countryId ? { text: countryName, value: countryId } : undefined,
    timeZone: biddingZone ? zoneItem(biddingZone) : undefined,
  };
}

export const zoneItem = (zone: string): OptionItem => ({ text: zone, value: zone });

function marketOf(source: string, country: string | undefined, countries: PriceCountries): Market | undefined {
  const wanted = onlyCountry[source] ?? country;
  const entry = countries[source]?.find(({ countryKey }) => countryKey === wanted);
  if (entry) return { text: entry.countryName, value: entry.countryKey, timeZoneList: entry.biddingZone };
  const only = allCountries.find(({ k }) => k === onlyCountry[source]);
  return only && { text: only.v, value: only.k };
}

/** The zones to choose from: as they came with the country, else as the source tells them. */
export const zonesOf = ({ source, region }: PriceForm, countries: PriceCountries): readonly string[] =>
  region?.timeZoneList ?? marketOf(source, region?.value, countries)?.timeZoneList ?? [];

const onlyZone = (zones: readonly string[] = []) => (zones.length === 1 ? zoneItem(zones[0]) : undefined);

const firstCharges = (source: string): Charges => ({
  handlingFee: '0.00',
  distributionFee: '0.00',
  taxRate: source === Octopus ? '5.000' : '0.00',
});

export function withSource(form: PriceForm, source: string, countries: PriceCountries): PriceForm {
  if (source === form.source) return { ...form, isToCheck: false };
  const region = marketOf(source, form.region?.value, countries);
  const zones = region?.timeZoneList;
  const isKept = region?.value === form.region?.value && zones?.includes(form.timeZone?.value ?? '');
  const timeZone = isKept ? form.timeZone : onlyZone(zones);
  return { ...form, source, region, timeZone, ...firstCharges(source), isToCheck: true };
}

export function withRegion(form: PriceForm, region: Market): PriceForm {
  const isOther = region.value !== form.region?.value;
  const charges = isOther ? firstCharges(form.source) : {};
  return { ...form, ...charges, region, timeZone: onlyZone(region.timeZoneList), isToCheck: isOther };
}

/** Whether the inverter has to follow other prices than before. */
export function isOtherMarket(form: PriceForm, setting: DynamicPriceUserSetting): boolean {
  const before = priceFormOf(setting);
  return (
    form.source !== before.source ||
    form.region?.value !== before.region?.value ||
    form.timeZone?.value !== before.timeZone?.value
  );
}
