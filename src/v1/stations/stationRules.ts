import { isEmail } from '@/core/format/inputValidators';
import { parseNumber } from '@/core/format/parseNumber';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { checkFormValue, type FieldRules } from '../core/checkFormValue';
import { mustBe } from '../core/fieldRules';

export interface StationDraft extends Partial<StationRecordV1> {
  /** Its picture is on its way. */
  isUploading?: boolean;
}

const within = (most: number) => (text: string) => text === '' || (Number(text) > 0 && Number(text) <= most);
const number = mustBe((text) => text === '' || parseNumber(text) !== undefined, 'base.noNumber');
const decimals = /^\d+(\.\d{1,3})?$/;

/** Of the fields that are typed. */
export const stationRules = {
  email: [mustBe((text) => text === '' || isEmail(text), 'emailFormatError')],
  name: [
    { required: true, message: 'stationNameNotEmpty' },
    { pattern: /^.{2,200}$/, message: 'stationNameLength' },
  ],
  componentCapacity: [
    { required: true, message: 'totalCapacityNotEmpty' },
    number,
    mustBe(within(1_000_000), 'capacityMax'),
    { pattern: decimals, message: 'digitLength' },
  ],
  totalNumberOfComponents: [
    number,
    mustBe(within(2_000_000), 'numberMax'),
    { pattern: /^-?(\d|[1-9]\d+)$/, message: 'numberIsInt' },
  ],
} satisfies FieldRules;

export type TypedField = keyof typeof stationRules;

const textOf = (value: string | number | null | undefined) => value?.toString() ?? '';

/** What is wrong with a field of a new station once it was typed into. */
export const problemIn = (station: StationDraft, field: TypedField) =>
  checkFormValue(stationRules, field, station[field]?.toString());

/** Whether a new station can be sent. What was never typed into is left for the server to judge. */
export const canCreate = (station: StationDraft): boolean =>
  !station.isUploading &&
  !!station.countryId &&
  !!station.timeZoneId &&
  !!station.approximateAddress &&
  !!station.powerstationType &&
  !!station.currencyId &&
  !!Number(station.income) &&
  (Object.keys(stationRules) as TypedField[]).every((field) => !problemIn(station, field));

/** Whether the changes of a station can be sent; more may be left open than with a new one. */
export const canUpdate = (station: StationDraft, isOwner: boolean): boolean => {
  const capacity = textOf(station.componentCapacity);
  return (
    !station.isUploading &&
    !!station.name &&
    !!station.countryName &&
    !!station.approximateAddress &&
    !!station.currency &&
    !!station.installTime &&
    !!station.powerstationTypeName &&
    !!station.timeZoneName &&
    station.income !== '' &&
    decimals.test(capacity) &&
    within(1_000_000)(capacity) &&
    within(2_000_000)(textOf(station.totalNumberOfComponents)) &&
    (isOwner || !!station.distributorCode)
  );
};

/** What the server takes when a station changes. */
export const sentFields = (station: StationDraft): StationDraft => ({
  address: station.address,
  approximateAddress: station.approximateAddress,
  componentCapacity: station.componentCapacity,
  countryId: station.countryId,
  countryName: station.countryName,
  currencyId: station.currencyId,
  distributorCode: station.distributorCode,
  email: station.email,
  income: station.income,
  installTime: station.installTime,
  latitude: station.latitude,
  longitude: station.longitude,
  name: station.name,
  powerStationPhotos: station.powerStationPhotos,
  powerstationType: station.powerstationType,
  timeZoneId: station.timeZoneId,
  totalNumberOfComponents: station.totalNumberOfComponents,
});

/** A new station as the server wants it: each field of the form, also an empty one, and most of them under a second name. */
export function newStation(station: StationDraft) {
  const { name = '', address = '', powerstationType = '', powerstationTypeName = '', installTime = '' } = station;
  const { componentCapacity = '', totalNumberOfComponents = '', approximateAddress = '' } = station;
  return {
    email: station.email ?? '',
    distributorCode: station.distributorCode ?? '',
    stationName: name,
    detailAddress: address,
    stationType: powerstationTypeName,
    stationTypeId: powerstationType,
    installTime,
    capacity: componentCapacity,
    componentNum: totalNumberOfComponents,
    latitude: station.latitude,
    longitude: station.longitude,
    countryId: station.countryId,
    timeZoneId: station.timeZoneId,
    currencyId: station.currencyId,
    income: station.income,
    powerStationPhotos: station.powerStationPhotos ?? '',
    approximateAddress,
    address,
    componentCapacity,
    name,
    powerstationType,
    totalNumberOfComponents,
  };
}

/** "YYYY-MM-DD" of a date that the server may write in the organisation's own pattern. */
export function plainDate(value: string | undefined, timeFormat = ''): string | undefined {
  const pattern = timeFormat.split(' ').find((part) => /y{4}/i.test(part));
  if (!value || value.includes('-') || !pattern) return value;
  const numbers = value.split(/\D+/);
  const words = pattern.toUpperCase().split(/[^A-Z]+/);
  return ['YYYY', 'MM', 'DD'].map((word) => numbers[words.indexOf(word)]).join('-');
}
