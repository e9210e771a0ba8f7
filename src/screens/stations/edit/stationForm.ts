import type { StationForm, StationRecord } from '@/api/types';
import type { StationAddress } from '@/core/navigation/params/utility';

type Amount = string | number | null | undefined;

interface Choice<Value = string> {
  text?: string;
  value: Value;
}

/** What the form of a station holds once it is filled in. */
export interface StationFields {
  email?: string;
  orgId?: Choice<string | undefined>;
  orgCode?: string;
  name: string;
  stationAddress: StationAddress;
  address?: string;
  region: Choice;
  timeZone: Choice;
  date: string;
  stationType: string;
  capacity: string;
  batteryCapacity?: string;
  currency: Choice;
  eleValence: string;
  elePrice: string;
  cover?: string;
}

/** Nothing when nothing was typed, so that the request leaves it out. */
const numberOf = (typed: Amount) => (typed || typed === 0 ? Number(typed) : undefined);
const textOf = (amount: Amount) => amount?.toString() ?? '';
const choice = <Value extends string | undefined>(value: Value, name: string | undefined) => ({
  text: name || value,
  value,
});

/** What is sent of a station's form. */
export const toStationBody = (form: StationFields): StationForm => ({
  name: form.name,
  address: form.stationAddress.value,
  lon: numberOf(form.stationAddress.longitude),
  lat: numberOf(form.stationAddress.latitude),
  countryShortCode: form.stationAddress.countryShortCode || undefined,
  detailedAddress: form.address || undefined,
  country: form.region.value,
  timeZoneId: form.timeZone.value,
  joinGridDate: form.date,
  stationTypeId: form.stationType,
  installedCapacity: Number(form.capacity),
  batteryCapacity: numberOf(form.batteryCapacity),
  currencyUnitId: form.currency.value,
  eleValence: Number(form.eleValence),
  elePrice: Number(form.elePrice),
  imgUrl: form.cover || undefined,
});

/** A station as its form holds it. */
export const toStationForm = (station: StationRecord & { orgCode?: string }): StationFields => ({
  // Empty means cleared by the user: a colleague may have named an owner since this was loaded.
  email: station.ownerEmail || undefined,
  orgId: choice(station.orgId, station.orgName),
  orgCode: station.orgCode || undefined,
  name: station.name,
  stationAddress: {
    text: station.address,
    value: station.address,
    longitude: station.lon,
    latitude: station.lat,
  },
  address: station.detailedAddress ?? '',
  region: choice(station.country, station.countryName),
  timeZone: choice(station.timeZoneId, station.timeZoneIdName),
  date: station.joinGridDate,
  stationType: station.stationTypeId,
  capacity: textOf(station.installedCapacity),
  batteryCapacity: textOf(station.batteryCapacity),
  currency: choice(station.currencyUnitId, station.currencyIdName),
  eleValence: textOf(station.eleValence),
  elePrice: textOf(station.elePrice),
  cover: station.imgUrl ?? '',
});
