import { type ConfigListItem, listItem } from '@/i18n/reference/ConfigListItem';
import { loadLists } from '@/i18n/reference/loadLists';
import { loadAllTexts, textsOf } from '@/i18n/textFiles';
import appTheme from '@/theme/appTheme';
import apiRequest, { getLang } from './httpClient';
import type { KeyValue } from './types';
import { wholeList } from './wholeList';

export const API = {
  deviceType: '/common/device/type',
  biddingZones: '/dynamic_elec_price/bzn',
  languageList: '/base/language/getLanguageList',
  upload: '/app/file/upload',
};

/** The names of the device categories. */
export const getDeviceType = () => apiRequest<KeyValue[]>({ url: API.deviceType }).then(wholeList);

export interface PriceCountry {
  countryName: string;
  countryKey: string;
  biddingZone: string[];
}

/** The countries with hourly prices: those of every price source by its key, or one list without `isAllSource`. */
export function getIntelligentModeCountryList(params: { isAllSource: true }): Promise<Record<string, PriceCountry[]>>;
export function getIntelligentModeCountryList(): Promise<PriceCountry[]>;
export async function getIntelligentModeCountryList(params?: { isAllSource: true }): Promise<unknown> {
  const reply = await apiRequest<PriceCountry[] | Record<string, PriceCountry[]> | null>({
    url: API.biddingZones,
    params,
  });
  if (!params) return wholeList(reply as PriceCountry[]);
  return Object.fromEntries(Object.entries(reply ?? {}).map(([source, countries]) => [source, wholeList(countries)]));
}

export const getLanguageList = () =>
  apiRequest<{ language: string; code: string }[]>({
    url: API.languageList,
    params: { client: appTheme.headerKey },
  }).then(wholeList);

/** Stores the picture in the form's field "file" and gives its path there; an empty one means that it failed. */
export const uploadFile = (data: FormData) =>
  apiRequest<string>({ url: API.upload, method: 'post', data, headers: { Accept: 'application/json' }, retry: 0 });

export const getCountryList = async (): Promise<ConfigListItem[]> => (await loadLists()).countries;

export const getCurrencyList = async (): Promise<ConfigListItem[]> => (await loadLists()).currencies;

export const getTimeZoneList = async (): Promise<ConfigListItem[]> => (await loadLists()).timeZones;

/** Read from the dictionary itself, since this runs before the language is set at start-up. */
export async function getStationType(): Promise<ConfigListItem[]> {
  await loadAllTexts();
  const texts = { ...textsOf('en'), ...textsOf(await getLang()) };
  return [1, 2, 3].map((type) => listItem(`config.station.type.${type}`, texts[`config.station.type.${type}`]));
}
