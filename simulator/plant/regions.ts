/*
 * Turns the ids of countries, currencies and time zones into their texts, and reads a zone's
 * offset or a currency's sign out of those texts. The patterns here therefore depend on how the
 * reference lists are worded. To find a country's zone, its English name leads to an ISO code, the
 * code to the runtime's own zone data, and the offset found there back to an entry of the list.
 */
import { countries } from '@/i18n/reference/countries';
import { currencies } from '@/i18n/reference/currencies';
import { timeZones } from '@/i18n/reference/timeZones';

/** Where the people and stations of the desk are at home. */
export const homeRegion = { region: 'config.station.country.49', timeZone: 'config.station.timezone.2' };

const textOf = (list: { k: string; v: string }[], key: string) => list.find(({ k }) => k === key)?.v ?? '';

export const countryName = (id: string): string => textOf(countries, id);
export const currencyName = (id: string): string => textOf(currencies, id);
/**
 * An unknown id counts as UTC, which also gives offsetOf a text that its pattern matches.
 */
export const timeZoneName = (id: string): string => textOf(timeZones, id) || 'UTC+00:00';

/** "€" of "EUR(€)/kWh". */
export const currencySign = (id: string): string => /\((.+)\)/.exec(currencyName(id))?.[1] ?? '';

/** Minutes ahead of UTC. */
export function offsetOf(timeZoneId: string): number {
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)/.exec(timeZoneName(timeZoneId))!;
  // The sign covers the minutes too: "UTC-03:30" gives -(3 * 60 + 30) = -210.
  return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes));
}

let regionCodes: Map<string, string> | undefined;

/** ISO codes by English country name. */
function regionCode(englishName: string): string | undefined {
  // Trying all 676 pairs of letters is done once, at the first call; later calls read the same
  // map.
  if (!regionCodes) {
    const letters = Array.from({ length: 26 }, (_, index) => String.fromCharCode(65 + index));
    const names = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
    const codes = letters.flatMap((first) => letters.map((second) => first + second));
    regionCodes = new Map(codes.map((code) => [names.of(code) ?? '', code]));
  }
  return regionCodes.get(englishName);
}

/** The usual time zone of a country, in winter; UTC where none is known. */
export function timeZoneOf(countryId: string): { k: string; v: string } {
  const code = regionCode(/\((.+)\)$/.exec(countryName(countryId))?.[1] ?? '');
  const locale = new Intl.Locale('und', { region: code }) as Intl.Locale & { timeZones?: string[] };
  const timeZone = (code && locale.timeZones?.[0]) || 'UTC';
  const winter = Date.UTC(2025, 0, 15);
  // "GMT+01:00" becomes "UTC+01:00" and must equal a text of the list to the letter; without an
  // equal the list's first entry is returned.
  const offset = new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' })
    .formatToParts(winter)
    .find(({ type }) => type === 'timeZoneName')!
    .value.replace('GMT', 'UTC');
  return timeZones.find(({ v }) => v === offset) ?? timeZones[0];
}
